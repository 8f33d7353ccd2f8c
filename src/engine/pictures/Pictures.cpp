/*
 * Hands out pictures by name and has their pixels made by workers. Pictures::find keeps weak
 * references, so whoever asks for a name that is still held shares its Picture. The Source looks
 * up its recipe once and makes bitmaps from it; the step that a job returns brings them into the
 * atlas through Picture::finish. Drawing at a larger scale starts another round, with the old
 * pixels on show meanwhile.
 */
#include "engine/pictures/Pictures.h"

#include <fmt/format.h>

#include <charconv>
#include <climits>
#include <cmath>
#include <mutex>

#include "engine/base/Log.h"
#include "engine/drawing/DrawList.h"
#include "engine/pictures/BitmapFiles.h"
#include "engine/pictures/Catalogue.h"
#include "engine/pictures/Emoji.h"
#include "engine/pictures/TrimmedBitmap.h"

namespace {

// Null once Pictures is gone; a handle that lives longer then skips the clean-up in ~Picture.
Pictures* current = nullptr;

constexpr float emojiSize = 80;
constexpr float enough = 1.1f;  // a picture may be drawn this much larger than it was made

}  // namespace

// What a picture is made from. Looked up once, by whichever thread needs it first.
struct Picture::Source {
    std::string name;
    std::function<std::optional<Recipe>()> find;

    std::once_flag looked;
    State found = State::Making;
    Recipe recipe;
    Bitmap png;
    Vec2 size;

    Source(std::string name, std::function<std::optional<Recipe>()> find)
        : name(std::move(name)), find(std::move(find)) {}

    // Threads that come during the first lookup wait for it. As attempt catches the errors,
    // call_once counts as done and a failure isn't tried again: no recipe means Missing, an
    // unreadable png Failed.
    State look() {
        std::call_once(looked, [this] {
            if (!attempt([this] { recipe = find().value(); })) found = State::Missing;
            else found = attempt([this] { measure(); }) ? State::Ready : State::Failed;
        });
        return found;
    }

    void measure() {
        size = {emojiSize, emojiSize};
        if (!recipe.drawing.empty()) size = {recipe.drawing.width, recipe.drawing.height};
        if (recipe.png.empty()) return;
        png = readPng(recipe.png);
        size = Vec2(png.width, png.height);
    }

    Bitmap make(float scale) {
        Bitmap bitmap;
        if (look() != State::Ready) return bitmap;
        attempt([&] {
            const int width = std::ceil(size.x * scale), height = std::ceil(size.y * scale);
            // The png is moved out, so this works one time; finish sets its scale to infinity so
            // that nobody asks again.
            if (!recipe.png.empty()) bitmap = std::move(png);
            else if (!recipe.drawing.empty()) bitmap = drawn(recipe.drawing, width, height);
            else bitmap = emojiBitmap(recipe.emoji, width);
            if (bitmap.pixels.empty()) throw std::runtime_error("is empty");
        });
        return bitmap;
    }

    template <class Step>
    bool attempt(Step step) const {
        try {
            step();
            return true;
        } catch (const std::bad_optional_access&) {
            logWarning(fmt::format("no picture {}", name));
        } catch (const std::exception& error) {
            logWarning(fmt::format("picture {}: {}", name, error.what()));
        }
        return false;
    }
};

Picture::Picture(std::string name, std::shared_ptr<Source> source) : name(std::move(name)), source(std::move(source)) {}

Picture::~Picture() {
    if (!current) return;
    atlas().remove(made);
    current->all.erase(name);
}

// May block, and reads the png on the calling thread if no worker has looked yet.
Vec2 Picture::size() const {
    source->look();
    return source->size;
}

void Picture::draw(DrawList& list, const Transform& place, const Rect& where, Colour tint) const {
    if (!ready()) return;
    const Transform toPixels = list.toPixels() * place;
    // Pixels of the screen for each of its own: 2 cells at 80 pixels, for a picture 80 wide, give
    // 2. One made at 1 would be made anew, as 2 is above 1.1.
    const float scale = std::hypot(toPixels.a, toPixels.b) * where.size.x / size().x;
    if (scale > madeScale * enough) make(scale);
    list.quad(made, place, {where.middle + inked.middle * where.size, inked.size * where.size}, tint);
}

void Picture::make(float scale) const {
    // One job at a time; a request dropped here comes again with the next draw that is still too
    // large.
    if (busy || failed() || missing()) return;
    busy = true;
    // The job keeps the source alive but holds the picture weakly, so that it can go meanwhile and
    // isn't destroyed on the worker.
    current->workers.add([source = source, scale, self = weak_from_this()]() -> Workers::LastStep {
        if (self.expired()) return [] {};
        Bitmap bitmap = source->make(scale);
        const Rect drawn = trim(bitmap);
        return [self, scale, drawn, bitmap = std::move(bitmap)] {
            if (auto picture = self.lock()) picture->finish(bitmap, drawn, scale);
        };
    });
}

bool Picture::refinedLike(const Picture& other) const {
    // The scale that gives it as many pixels across as the other has: 80 wide made at 2 is 160, so
    // 40 wide needs 4. Infinity, from a png, is no goal and is ruled out below.
    const float wanted = other.madeScale * other.size().x / size().x;
    if (!ready() || madeScale == 0 || !std::isfinite(wanted) || wanted <= madeScale * enough) return false;
    make(wanted);
    return true;
}

void Picture::finish(const Bitmap& bitmap, const Rect& drawn, float scale) const {
    busy = false;
    state = source->look();
    if (ready() && bitmap.pixels.empty()) state = State::Failed;
    if (!ready()) return;
    atlas().remove(made);
    made = atlas().add(bitmap);
    inked = drawn;
    madeScale = source->recipe.png.empty() ? scale : INFINITY;
}

Pictures::Pictures(const Catalogue& catalogue, Make when) : catalogue(catalogue), when(when) { current = this; }
Pictures::~Pictures() { current = nullptr; }

Pictures& pictures() { return *current; }

std::string renumbered(std::string_view address, int number) {
    return std::string(address.substr(0, address.rfind('/') + 1)) + std::to_string(number);
}

PictureHandle Pictures::find(std::string name, std::function<std::optional<Recipe>()> recipe) {
    // The new recipe is dropped here, so one name must stand for one picture.
    if (auto old = all.find(name); old != all.end()) return old->second.lock();
    auto picture = std::make_shared<Picture>(name, std::make_shared<Picture::Source>(name, std::move(recipe)));
    all.emplace(std::move(name), picture);
    // When not made ahead, it is looked up right here and can be Ready without pixels; its
    // madeScale of 0 lets the first draw ask for them.
    if (when == Make::Ahead) picture->make(scale);
    else picture->state = picture->source->look();
    return picture;
}

PictureHandle Pictures::get(std::string_view family, int number) {
    if (number < 0 || number >= catalogue.count(family)) return nullptr;
    return find(fmt::format("{}/{}", family, number),
                [this, family = std::string(family), number] { return catalogue.find(family, number); });
}

// The family is the folder, the number stands at the end of the file's name. One below 0 stands for nothing.
PictureHandle Pictures::at(std::string_view address) {
    if (address.empty()) return nullptr;
    const auto name = address.substr(0, address.rfind(".png"));
    const auto folder = name.substr(0, name.rfind('/'));
    if (catalogue.count(folder) == 0) return drawing(address);
    // Stays so when there are no digits. Numbers past the end aren't refused here as they are in
    // get; their lookup decides.
    int number = INT_MAX;
    const auto digits = name.find_last_not_of("-0123456789") + 1;
    std::from_chars(name.data() + digits, name.data() + name.size(), number);
    if (number < 0) return nullptr;
    return find(fmt::format("{}/{}", folder, number),
                [this, folder = std::string(folder), number] { return catalogue.find(folder, number); });
}

PictureHandle Pictures::drawing(std::string_view recipe) {
    return find(std::string(recipe),
                [this, recipe = std::string(recipe)] { return std::optional(catalogue.recipe(recipe)); });
}

// The function runs on whichever thread looks first, often a worker, so it mustn't lean on the
// main thread.
PictureHandle Pictures::drawn(std::string name, std::function<Drawing()> draw) {
    return find(std::move(name), [draw = std::move(draw)] { return std::optional(Recipe{draw(), {}, {}}); });
}
