#pragma once

#include <cstdint>
#include <memory>
#include <vector>

#include "engine/base/Vec.h"
#include "engine/pictures/Shelves.h"

// RGBA bytes, not premultiplied, from the upper left to the lower right
struct Bitmap {
    int width = 0, height = 0;
    std::vector<std::uint32_t> pixels;
};

// A part of an atlas page, in texture coordinates; without a page it shows nothing.
struct Region {
    int page = -1;
    Vec2 from, to;
};

class GlyphPictures;

// All pictures and letters that are shown, on a few shared pages, so that a screen takes few draw calls. For the main
// thread only.
class Atlas {
   public:
    static constexpr int side = 2048;

    Atlas();
    ~Atlas();

    Region add(const Bitmap& bitmap);  // a big one gets a page of its own
    void remove(const Region& region);
    GlyphPictures& glyphs() { return *letters; }

    // What the renderer shows. The first row of every page is white, for plain colours.
    struct Patch {
        int x, y, width, height;
    };
    struct Page {
        Bitmap bitmap;
        Shelves room;
        std::vector<Patch> changes;  // since the renderer looked last

        Page(int width, int height);
    };
    const std::vector<std::unique_ptr<Page>>& pages() const { return all; }  // with a gap where a page went

   private:
    int addPage(int width, int height);
    Region put(int page, Shelves::Spot spot, const Bitmap& bitmap);

    std::vector<std::unique_ptr<Page>> all;
    std::unique_ptr<GlyphPictures> letters;
};

Atlas& atlas();
