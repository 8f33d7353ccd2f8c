#pragma once

#include <functional>
#include <memory>
#include <optional>
#include <string>
#include <string_view>
#include <unordered_map>

#include "engine/base/Workers.h"
#include "engine/pictures/Atlas.h"

class Catalogue;
struct Drawing;
struct Recipe;
class DrawList;

inline constexpr float pixelsPerCell = 80;  // of pictures as they are drawn, and of a screen of 1080 × 1920

// One picture, made on other threads at the size that the screen needs. It goes when nobody holds it.
class Picture : public std::enable_shared_from_this<Picture> {
   public:
    struct Source;

    Picture(std::string name, std::shared_ptr<Source> source);
    ~Picture();

    bool ready() const { return state == State::Ready; }      // can be shown
    bool failed() const { return state == State::Failed; }    // is there, but could not be read
    bool missing() const { return state == State::Missing; }  // nobody ever drew it
    bool settled() const { return state != State::Making; }

    Vec2 size() const;                         // in pixels at 1080 × 1920; known before it is ready
    const Rect& ink() const { return inked; }  // what is not clear of it, once made: in parts of its size
    void draw(DrawList& list, const Transform& place, const Rect& where, Colour tint = {}) const;

   private:
    friend class Pictures;
    friend class ShownPicture;
    enum class State { Making, Ready, Failed, Missing };

    void make(float scale) const;
    bool refinedLike(const Picture& other) const;  // in the same place: made anew if it's coarser, and tells so
    void finish(const Bitmap& bitmap, const Rect& drawn, float scale) const;

    std::string name;
    std::shared_ptr<Source> source;
    mutable State state = State::Making;
    mutable Region made;
    mutable Rect inked{{}, {1, 1}};
    mutable float madeScale = 0;  // pixels of the screen for each of its own
    mutable bool busy = false;
};
using PictureHandle = std::shared_ptr<const Picture>;

// Leads to every picture of the game. One that several things show is made once.
class Pictures {
   public:
    // Ahead: a picture is made as soon as somebody asks for it. Otherwise it counts as ready at once and is made when
    // a frame needs it, so that a run without a window draws only what its screenshots show.
    enum class Make { Ahead, WhenDrawn };
    Pictures(const Catalogue& catalogue, Make when);
    ~Pictures();

    PictureHandle get(std::string_view family, int number);  // none outside the array
    PictureHandle drawing(std::string_view recipe);          // "icons/bag", "furniture/chair: cloth wood coral"
    PictureHandle at(std::string_view address);  // "Costume/Hair/12.png", "Fur/Table/3" or a drawing; none when empty
    PictureHandle drawn(std::string name, std::function<Drawing()> draw);  // by code, once for each name

    void setScale(float pixels) { scale = pixels; }  // of the screen, for each one at 1080 × 1920

    // Waits for all that are being made, and takes those that are ready then. False when there were none.
    bool finish(std::chrono::milliseconds patience = std::chrono::hours(1)) { return workers.finish(patience); }

   private:
    friend class Picture;
    PictureHandle find(std::string name, std::function<std::optional<Recipe>()> recipe);

    const Catalogue& catalogue;
    const Make when;
    float scale = 1;
    std::unordered_map<std::string, std::weak_ptr<const Picture>> all;
    Workers workers;
};

Pictures& pictures();

std::string renumbered(std::string_view address, int number);  // "Fur/Table/3" with another one

// What an image or a figure's part shows: the picture that it was given last, or the one before until that is ready and
// as sharp. Whoever was hidden meanwhile forgets the one before.
class ShownPicture {
   public:
    void set(PictureHandle picture) { next = std::move(picture); }
    void forget() { now = nullptr; }
    const Picture* get() {
        if (next != now && !waits()) now = next && next->ready() ? next : nullptr;
        return now.get();
    }

   private:
    bool waits() const { return next && (!next->settled() || (now && next->refinedLike(*now))); }

    PictureHandle now, next;
};
