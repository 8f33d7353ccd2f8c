#include "engine/platform/App.h"

#include <malloc.h>

#include <future>
#include <random>
#include <thread>

#include "engine/base/Random.h"
#include "engine/drawing/Camera.h"
#include "engine/drawing/SceneDrawing.h"
#include "engine/drawing/Snapshot.h"
#include "engine/pictures/BitmapFiles.h"
#include "engine/pictures/Catalogue.h"
#include "engine/pictures/Pictures.h"
#include "engine/platform/Computer.h"
#include "engine/platform/Input.h"
#include "engine/platform/Internet.h"
#include "engine/platform/WallClock.h"
#include "engine/platform/Window.h"
#include "engine/scene/Scene.h"
#include "engine/scene/Templates.h"
#include "engine/scene/Tween.h"
#include "engine/sound/Sound.h"
#include "engine/text/Fonts.h"
#include "engine/text/TextBreaks.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Tags.h"
#include "engine/ui/Theme.h"
#include "engine/world/Contacts.h"
#include "engine/world/WorldTags.h"

namespace {

using Time = std::chrono::steady_clock;
constexpr std::chrono::nanoseconds second(1'000'000'000), tickLength = second / 60, hitch = second / 4;

App* current = nullptr;

// What a place leaves is the next one's at once: to give it back to the system and ask anew would take milliseconds.
void keepMemory() {
    constexpr int megabyte = 1 << 20;
    mallopt(M_TRIM_THRESHOLD, 64 * megabyte);
    mallopt(M_TOP_PAD, 4 * megabyte);
    mallopt(M_MMAP_THRESHOLD, 4 * megabyte);
}

// The first word in another script, as in the list of languages or on a board, would hold up several frames.
void prepareScripts() {
    Scene::guard(nullptr, openFonts);
    prepareLineBreaks();
}

}  // namespace

App& app() { return *current; }

// What comes later may lean on what stands before it, and goes first.
struct App::Systems {
    std::unique_ptr<Window> window;
    std::unique_ptr<Device> device;
    std::unique_ptr<Web> web;
    Random random;
    WallClock wallClock;
    Input input;
    Atlas atlas;
    Painter painter{"assets/art"};
    Catalogue catalogue{painter, "assets/art"};
    Pictures pictures;
    Templates templates{{"assets/templates", "assets/places"}};
    Scene scene;
    Object &world = scene.root().add("world"), &interface = scene.root().add("interface");
    Contacts contacts;
    Tweens tweens;
    Sound sound{"assets/sound", window != nullptr};
    Camera camera;
    Theme theme{"assets/theme"};
    Canvas canvas{world, interface};
    DrawList list;
    Vec2 size;  // of the window, in pixels
    std::jthread scripts;

    Systems(std::unique_ptr<Window> window, std::uint64_t seed, bool ahead)
        : window(std::move(window)),
          device(this->window ? std::make_unique<Computer>() : std::make_unique<Device>()),
          web(this->window ? std::make_unique<Internet>() : std::make_unique<Web>()),
          random(seed),
          pictures(catalogue, ahead ? Pictures::Make::Ahead : Pictures::Make::WhenDrawn) {
        if (ahead) scripts = std::jthread(prepareScripts);
    }
};

App::App(std::unique_ptr<Systems> made) : systems(std::move(made)) {
    current = this;
    keepMemory();
    registerWorldTags(templates());
    registerInterfaceTags(templates());
    resize(systems->window ? systems->window->pixels() : Vec2{1080, 1920});
}

App::App() : App(std::make_unique<Systems>(std::make_unique<Window>(), std::random_device()(), true)) {}

App::App(const Fixed& fixed) : App(std::make_unique<Systems>(nullptr, fixed.seed, fixed.ahead)) {
    wallClock().set(fixed.time);
}

// Whatever things do when they go, the systems still stand.
App::~App() {
    scene().root().destroy();
    current = nullptr;
}

const Painter& App::painter() const { return systems->painter; }
Catalogue& App::catalogue() { return systems->catalogue; }

void App::resize(Vec2 pixels) {
    systems->size = pixels;
    camera().fit(pixels);
    pictures().setScale(camera().toPixels().a / pixelsPerCell);
}

void App::tick() { scene().tick(); }

const DrawList& App::draw() {
    DrawList& list = systems->list;
    list.begin(systems->size);
    list.setView(camera().toPixels());
    drawWorld(list, systems->world);
    drawTree(list, systems->interface);
    for (const Rect& margin : camera().margins()) list.fill({}, margin, theme().colour("ink"));
    return list;
}

Bitmap App::picture() {
    do draw();
    while (pictures().finish());  // what this frame lacked or showed larger than before
    return snapshot(systems->list, camera().background);
}

void App::shot(const std::filesystem::path& file) { writePng(picture(), file); }

void App::follow(bool minimised) {
    if (paused == minimised) return;
    paused = minimised;
    sound().pause(paused);
    scene().tellAll(paused ? &Component::appPaused : &Component::appResumed);
    if (paused && whenPaused) Scene::guard(nullptr, whenPaused);
}

// Loading the graphics driver takes longer than all the rest of a start, and only the main thread may do it. For so
// long the game belongs to another thread, which gets the first page ready.
void App::openWindow(const std::function<void()>& begin) {
    constexpr int side = 128;
    Bitmap icon = drawn(catalogue().recipe("icons/dandelion").drawing, side, side);
    std::future<void> meanwhile;
    {
        std::promise<void> opening;  // its end, also by an error, tells the other thread to stop
        meanwhile = std::async(std::launch::async, [this, &begin, opened = opening.get_future()] {
            if (begin) begin();
            do {
                tick();
                draw();
                pictures().finish(std::chrono::milliseconds(0));
            } while (opened.wait_for(tickLength) == std::future_status::timeout);
        });
        systems->window->open("Dandelion Days", std::move(icon));
    }
    meanwhile.get();
}

void App::run(const std::function<void()>& begin) {
    openWindow(begin);
    Window& window = *systems->window;
    auto frame = Time::now();
    auto ticked = frame - tickLength / 2;  // so that a frame that comes a little early or late still brings its tick
    while (!quitting && !window.closed()) {
        window.takeEvents();
        if (window.takeLeave() && (!mayClose || mayClose())) quit();
        follow(window.minimised());
        if (paused) {
            window.waitForEvent();
            continue;
        }
        if (window.pixels() != systems->size) resize(window.pixels());

        const auto now = Time::now();
        if (now - ticked > hitch) ticked = now - tickLength;  // the game goes on where it was
        for (; now - ticked >= tickLength; ticked += tickLength) tick();
        pictures().finish(std::chrono::milliseconds(8));  // so that a panel opens with its icons
        window.show(draw(), camera().background);
        frame = std::max(frame + second / frameRate, now);
        std::this_thread::sleep_until(frame);
    }
    follow(true);
}
