/*
 * Opens the window through SDL, feeds its events to input() and paints draw lists on it. The
 * constructor starts the video system, open() must follow before events are taken or a list is
 * shown, and the destructor takes everything down. SDL gives positions in points while input()
 * gets pixels, so mouse positions are multiplied by pixelsPerPoint() and the area of a text field
 * is divided by it on the way back. For a picture, show() first brings the textures in line with
 * the atlas pages, then draws the batches in their order.
 */
#include "engine/platform/Window.h"

#include <SDL.h>
#include <fmt/format.h>

#include "engine/platform/Input.h"

namespace {

constexpr int leastWidth = 216, leastHeight = 384;  // the small print can still be read

[[noreturn]] void fail(const char* what) { throw std::runtime_error(fmt::format("{}: {}", what, SDL_GetError())); }

// Gives an upright 9:16 window on the first display and leaves 40 for the title bar: a usable
// height of 1040 makes it 1000 high and 562 wide, as the division drops the half. If SDL can't
// tell the bounds, the preset 1080 by 1920 stays.
SDL_Rect placeOnDesktop() {
    constexpr int titleBar = 40;
    SDL_Rect desktop{0, 0, 1080, 1920};
    SDL_GetDisplayUsableBounds(0, &desktop);
    const int height = std::min(1920, desktop.h - titleBar);
    return {SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED, height * 9 / 16, height};
}

// Gives nothing for a key without a command; typed characters come as SDL_TEXTINPUT instead. While
// Ctrl is held just the four shortcuts count, so Ctrl+Left isn't Left.
std::optional<Key> keyOf(const SDL_Keysym& pressed) {
    if (pressed.mod & KMOD_CTRL) {
        switch (pressed.sym) {
            case SDLK_a:
                return Key::SelectAll;
            case SDLK_c:
                return Key::Copy;
            case SDLK_x:
                return Key::Cut;
            case SDLK_v:
                return Key::Paste;
            default:
                return {};
        }
    }
    switch (pressed.sym) {
        case SDLK_ESCAPE:
        case SDLK_AC_BACK:
            return Key::Back;
        case SDLK_RETURN:
        case SDLK_KP_ENTER:
            return Key::Enter;
        case SDLK_BACKSPACE:
            return Key::Erase;
        case SDLK_DELETE:
            return Key::Delete;
        case SDLK_LEFT:
            return Key::Left;
        case SDLK_RIGHT:
            return Key::Right;
        case SDLK_HOME:
            return Key::Home;
        case SDLK_END:
            return Key::End;
        default:
            return {};
    }
}

// A key that is held down doesn't answer one question after the other.
bool repeats(Key key) { return key != Key::Back && key != Key::Enter; }

}  // namespace

Window::Window() {
    // Otherwise SDL would send SDL_QUIT after the last window's close button, and closed() would
    // turn true along with takeLeave().
    SDL_SetHint(SDL_HINT_QUIT_ON_LAST_WINDOW_CLOSE, "0");
    // The click that brings the window to the front also arrives as a click.
    SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1");
    if (SDL_InitSubSystem(SDL_INIT_VIDEO) != 0) fail("no video");
    // The offscreen driver is accepted only if the environment names a driver; otherwise nobody
    // would see the window.
    if (SDL_GetCurrentVideoDriver() == std::string_view("offscreen") && !SDL_getenv("SDL_VIDEODRIVER"))
        throw std::runtime_error("there is no desktop to open a window on");
}

void Window::open(const char* title, Bitmap icon) {
    const SDL_Rect place = placeOnDesktop();
    const auto create = [&](Uint32 kind) {
        const Uint32 flags = kind | SDL_WINDOW_RESIZABLE | SDL_WINDOW_ALLOW_HIGHDPI;
        return SDL_CreateWindow(title, place.x, place.y, place.w, place.h, flags);
    };
    window = create(SDL_WINDOW_OPENGL);  // told beforehand, or the renderer opens it a second time
    // Where OpenGL isn't to be had, a plain window must do, and SDL picks a renderer for it.
    if (!window) window = create(0);
    if (!window) fail("no window");
    SDL_SetWindowMinimumSize(window, leastWidth, leastHeight);
    renderer = SDL_CreateRenderer(window, -1, 0);
    if (!renderer) fail("no renderer");
    // SDL can begin with text input switched on. It stays off until followField() has a field to
    // type in.
    SDL_StopTextInput();
    setIcon(std::move(icon));
}

Window::~Window() {
    // Both are null if open() never ran, and one can be if it failed. The renderer goes before its
    // window, the video system last.
    if (renderer) SDL_DestroyRenderer(renderer);
    if (window) SDL_DestroyWindow(window);
    SDL_QuitSubSystem(SDL_INIT_VIDEO);
}

void Window::setIcon(Bitmap icon) {
    // The surface borrows the pixels of icon and doesn't own them, so icon has to outlive it. SDL
    // makes its own copy for the window, so both can go at the end.
    SDL_Surface* surface = SDL_CreateRGBSurfaceWithFormatFrom(icon.pixels.data(), icon.width, icon.height, 32,
                                                              icon.width * 4, SDL_PIXELFORMAT_RGBA32);
    SDL_SetWindowIcon(window, surface);
    SDL_FreeSurface(surface);
}

Vec2 Window::pixels() const {
    if (!renderer) return Vec2(placeOnDesktop().w, placeOnDesktop().h);
    int width = 0, height = 0;
    SDL_GetRendererOutputSize(renderer, &width, &height);
    return Vec2(width, height);
}

void Window::takeEvents() {
    if (typing != input().typing) followField();
    for (SDL_Event event; SDL_PollEvent(&event);) take(event);
}

// The input method shows its choices beside the field that is typed in.
void Window::followField() {
    // Kept so that takeEvents() comes back here only when the field has changed, moved or gone.
    typing = input().typing;
    if (!typing) return SDL_StopTextInput();
    // From the middle to the upper left corner, then to points: with 2 pixels per point, a field
    // of 200 by 60 around (400, 300) has its corner at (150, 135) and measures 100 by 30.
    const Vec2 corner = (typing->middle - typing->size / 2) / pixelsPerPoint(), size = typing->size / pixelsPerPoint();
    const SDL_Rect area{static_cast<int>(corner.x), static_cast<int>(corner.y), static_cast<int>(size.x),
                        static_cast<int>(size.y)};
    SDL_SetTextInputRect(&area);
    SDL_StartTextInput();
}

// The desktop counts in points, which can be larger than pixels.
float Window::pixelsPerPoint() const {
    int width = 1;
    SDL_GetWindowSize(window, &width, nullptr);
    // The width alone is measured and serves both directions: 2160 pixels over 1080 points give 2.
    return pixels().x / static_cast<float>(width);
}

bool Window::takeLeave() { return std::exchange(leaving, false); }

// Blocks until something happens and takes one event; the others stay queued for takeEvents().
void Window::waitForEvent() {
    if (SDL_Event event; SDL_WaitEvent(&event)) take(event);
}

void Window::take(const SDL_Event& event) {
    auto point = [this](Pointer kind, int x, int y) { input().add(PointerEvent{kind, Vec2(x, y) * pixelsPerPoint()}); };
    switch (event.type) {
        case SDL_QUIT:
            closed_ = true;
            break;
        case SDL_WINDOWEVENT:
            if (event.window.event == SDL_WINDOWEVENT_MINIMIZED) minimised_ = true;
            if (event.window.event == SDL_WINDOWEVENT_RESTORED) minimised_ = false;
            if (event.window.event == SDL_WINDOWEVENT_CLOSE) leaving = true;
            break;
        case SDL_MOUSEBUTTONDOWN:
        case SDL_MOUSEBUTTONUP:
            if (event.button.button != SDL_BUTTON_LEFT) break;
            // Remembered for SDL_MOUSEMOTION: a mouse that hovers with no button down sends no
            // Move.
            pressed = event.type == SDL_MOUSEBUTTONDOWN;
            point(pressed ? Pointer::Down : Pointer::Up, event.button.x, event.button.y);
            break;
        case SDL_MOUSEMOTION:
            if (pressed) point(Pointer::Move, event.motion.x, event.motion.y);
            break;
        case SDL_MOUSEWHEEL:
            input().add(
                WheelEvent{Vec2(event.wheel.mouseX, event.wheel.mouseY) * pixelsPerPoint(), -event.wheel.preciseY});
            break;
        case SDL_KEYDOWN:
            // The first press always counts, the repeats of a held key only where repeats() allows
            // them.
            if (auto key = keyOf(event.key.keysym); key && (!event.key.repeat || repeats(*key)))
                input().add(KeyEvent{*key});
            break;
        case SDL_TEXTINPUT:
            input().add(TextEvent{event.text.text});
            break;
        case SDL_TEXTEDITING:
            // This text is still being composed, which true marks. The finished text follows as
            // SDL_TEXTINPUT.
            input().add(TextEvent{event.edit.text, true});
            break;
        default:
            break;
    }
}

void Window::updateTextures() {
    auto& pages = atlas().pages();
    // The list never shrinks. Slots past the last page are visited too, so that their textures are
    // destroyed and left null.
    textures.resize(std::max(textures.size(), pages.size()));
    for (std::size_t i = 0; i < textures.size(); ++i) {
        SDL_Texture*& texture = textures[i];
        Atlas::Page* page = i < pages.size() ? pages[i].get() : nullptr;
        int width = 0, height = 0;
        if (texture) SDL_QueryTexture(texture, nullptr, nullptr, &width, &height);
        // A texture can't change its size, so one that no longer matches its page is replaced.
        if (texture && (!page || width != page->bitmap.width || height != page->bitmap.height)) {
            SDL_DestroyTexture(texture);
            texture = nullptr;
        }
        if (!page) continue;
        auto& [bitmap, room, changes] = *page;
        if (!texture) {
            texture = SDL_CreateTexture(renderer, SDL_PIXELFORMAT_RGBA32, SDL_TEXTUREACCESS_STATIC, bitmap.width,
                                        bitmap.height);
            if (!texture) fail("no texture");
            SDL_SetTextureBlendMode(texture, SDL_BLENDMODE_BLEND);
            SDL_SetTextureScaleMode(texture, SDL_ScaleModeLinear);
        }
        // Taking the list empties it, so a change is uploaded once. A new texture gets nothing
        // else, so its page must list all that is to be seen.
        for (auto& change : std::exchange(changes, {})) {
            const SDL_Rect area{change.x, change.y, change.width, change.height};
            // The source starts at the area's first pixel but steps by whole bitmap rows: in a
            // bitmap 1024 wide, a change at (10, 2) starts at pixel 2058 and each row is 4096
            // bytes on.
            SDL_UpdateTexture(texture, &area, &bitmap.pixels[change.y * bitmap.width + change.x], bitmap.width * 4);
        }
    }
}

void Window::draw(const DrawList& list, const DrawList::Batch& batch) {
    // Grows to the largest batch so far and is then used again. A quad has 4 vertices and 6
    // entries: with 6 entries present, first is 4 and the next quad adds 4, 5, 6, 4, 6, 7.
    while (static_cast<int>(triangles.size()) < 6 * batch.count) {
        const int first = static_cast<int>(triangles.size()) / 6 * 4;
        for (int corner : {0, 1, 2, 0, 2, 3}) triangles.push_back(first + corner);
    }
    const auto& [left, top, right, bottom] = batch.clip;
    const SDL_Rect clip{left, top, right - left, bottom - top};
    SDL_RenderSetClipRect(renderer, &clip);
    // The vertices are handed over from the batch's own first one, so the numbers in triangles can
    // start at 0 for every batch.
    const auto& first = list.vertices()[4 * batch.first];
    constexpr int stride = sizeof first;
    SDL_RenderGeometryRaw(renderer, batch.page < 0 ? nullptr : textures[batch.page], &first.at.x, stride,
                          reinterpret_cast<const SDL_Color*>(&first.colour), stride, &first.texture.x, stride,
                          4 * batch.count, triangles.data(), 6 * batch.count, sizeof(int));
}

void Window::show(const DrawList& list, Colour background) {
    updateTextures();
    SDL_SetRenderDrawBlendMode(renderer, SDL_BLENDMODE_BLEND);
    SDL_SetRenderDrawColor(renderer, background.r, background.g, background.b, 255);
    SDL_RenderClear(renderer);
    for (auto& batch : list.batches()) draw(list, batch);
    // The clip of the last batch would otherwise stay set on the renderer.
    SDL_RenderSetClipRect(renderer, nullptr);
    SDL_RenderPresent(renderer);
}
