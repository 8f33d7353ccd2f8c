/*
 * Packs bitmaps onto shared pages and tells where each lies, in texture coordinates. add() finds
 * room on a page or opens a new one, and put() copies the pixels and notes the changed patch.
 * remove() works the spot out again from the region and drops a page once it is empty. The other
 * pages keep their numbers, because regions refer to them.
 */
#include "engine/pictures/Atlas.h"

#include "engine/text/GlyphPictures.h"

namespace {

Atlas* current = nullptr;

constexpr int border = 1;  // repeats the edge, so that a neighbour never shines through

void copy(const Bitmap& from, Bitmap& to, Shelves::Spot spot) {
    // Adds whole rows down to the last one needed. The page has reserved its full size, so growing
    // doesn't move its pixels.
    const auto end = static_cast<std::size_t>(spot.y + from.height + 2 * border) * to.width;
    if (to.pixels.size() < end) to.pixels.resize(end);
    for (int y = 0; y < from.height + 2 * border; ++y) {
        const auto* line = &from.pixels[std::clamp(y - border, 0, from.height - 1) * from.width];
        auto* place = &to.pixels[(spot.y + y) * to.width + spot.x];
        place[0] = line[0];
        std::copy_n(line, from.width, place + border);
        place[from.width + border] = line[from.width - 1];
    }
}

}  // namespace

Atlas& atlas() { return *current; }

// `letters` is made before `current` is set, so the constructor of GlyphPictures can't rely on
// atlas().
Atlas::Atlas() : letters(new GlyphPictures) { current = this; }
Atlas::~Atlas() { current = nullptr; }

// The first row of pixels is white, the rest is room for pictures. A row gets its pixels when a picture first reaches
// it: clearing a whole page at once would hold up a frame.
Atlas::Page::Page(int width, int height)
    : bitmap{width, height, {}}, room(width, height - 1), changes{{0, 0, width, 1}} {
    bitmap.pixels.reserve(static_cast<std::size_t>(width) * height);
    bitmap.pixels.resize(width, 0xFFFFFFFF);
}

int Atlas::addPage(int width, int height) {
    // Uses a gap again before the list grows; closing it would shift the numbers in other regions.
    auto gap = std::find(all.begin(), all.end(), nullptr);
    if (gap == all.end()) gap = all.emplace(gap);
    *gap = std::make_unique<Page>(width, height);
    return static_cast<int>(gap - all.begin());
}

Region Atlas::put(int page, Shelves::Spot spot, const Bitmap& bitmap) {
    Page& target = *all[page];
    // The shelves count from below the white row.
    ++spot.y;
    copy(bitmap, target.bitmap, spot);
    target.changes.push_back({spot.x, spot.y, bitmap.width + 2 * border, bitmap.height + 2 * border});

    const Vec2 pixel{1.f / target.bitmap.width, 1.f / target.bitmap.height};
    // Leaves out the border: a bitmap of 10 by 4 at shelf spot 0, 0 takes 12 by 6 pixels from row
    // 1 on, and its region covers columns 1 to 10 of rows 2 to 5.
    const Vec2 from(spot.x + border, spot.y + border);
    return {page, from * pixel, (from + Vec2(bitmap.width, bitmap.height)) * pixel};
}

Region Atlas::add(const Bitmap& bitmap) {
    if (bitmap.pixels.empty()) return {};
    const int width = bitmap.width + 2 * border, height = bitmap.height + 2 * border;
    // The border counts, too: a side of 1022 still shares a page, 1023 doesn't.
    const bool alone = std::max(width, height) > side / 2;
    for (int page = 0; page < static_cast<int>(all.size()) && !alone; ++page)
        if (all[page])
            if (auto spot = all[page]->room.place(width, height)) return put(page, *spot, bitmap);

    const int page = alone ? addPage(width, height + 1) : addPage(side, side);
    return put(page, *all[page]->room.place(width, height), bitmap);
}

void Atlas::remove(const Region& region) {
    if (region.page < 0) return;
    auto& page = all[region.page];
    const float width = page->bitmap.width, height = page->bitmap.height;
    // Undoes put(). Rounding removes what the floats lost, and the shelves get their spot back
    // without the white row.
    const int x = std::lround(region.from.x * width) - border, y = std::lround(region.from.y * height) - border;
    const int wide = std::lround((region.to.x - region.from.x) * width) + 2 * border;
    page->room.free({x, y - 1}, wide);
    if (page->room.empty()) page.reset();
}
