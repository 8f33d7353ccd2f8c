/*
 * Collects a frame's quads and groups them into batches. begin() has to come first, because add()
 * reads the last clip and opacity; it leaves the view as it was. quad() and fill() both go through
 * add(), which turns places into pixels, drops what can't be seen and extends the last batch or
 * starts another. hides() and fade() then work on quads by their number.
 */
#include "engine/drawing/DrawList.h"

namespace {

using Corners = std::array<Vec2, 4>;

// Upper left, upper right, lower right, lower left. add() lists the texture corners in the same
// order, and isOpaque() relies on it for its axes.
Corners corners(const Transform& toPixels, const Rect& where) {
    return {toPixels * Vec2{where.left(), where.top()}, toPixels * Vec2{where.right(), where.top()},
            toPixels * Vec2{where.right(), where.bottom()}, toPixels * Vec2{where.left(), where.bottom()}};
}

using Rounding = float(float);

// The upright box around the corners, also when they are turned. Clamping keeps the conversion to
// int within its range.
DrawList::Box around(const Corners& corners, Rounding* low, Rounding* high) {
    const auto [left, right] = std::minmax({corners[0].x, corners[1].x, corners[2].x, corners[3].x});
    const auto [top, bottom] = std::minmax({corners[0].y, corners[1].y, corners[2].y, corners[3].y});
    auto pixel = [](float edge) { return static_cast<int>(std::clamp(edge, -1e6f, 1e6f)); };
    return {pixel(low(left)), pixel(low(top)), pixel(high(right)), pixel(high(bottom))};
}

// Boxes that don't meet give edges in the wrong order, which blank() takes as empty.
DrawList::Box common(const DrawList::Box& a, const DrawList::Box& b) {
    return {std::max(a.left, b.left), std::max(a.top, b.top), std::min(a.right, b.right), std::min(a.bottom, b.bottom)};
}

bool blank(const DrawList::Box& box) { return box.left >= box.right || box.top >= box.bottom; }

}  // namespace

void DrawList::begin(Vec2 windowPixels) {
    pixels = windowPixels;
    clips = {{0, 0, static_cast<int>(pixels.x), static_cast<int>(pixels.y)}};
    opacities = {1};
    corners.clear();
    runs.clear();
}

// Areas side by side share no pixel.
void DrawList::pushClip(const Transform& place, const Rect& where) {
    // Neighbours that meet at 10.4 both round to 10, so they leave no gap either. The new clip can
    // only narrow the one around it.
    clips.push_back(common(clips.back(), around(::corners(view * place, where), std::round, std::round)));
}

void DrawList::popTo(Depth depth) {
    clips.resize(depth.clips);
    opacities.resize(depth.opacities);
}

void DrawList::quad(const Region& region, const Transform& place, const Rect& where, Colour tint) {
    // fill() calls add() directly, since its page may be -1.
    if (region.page >= 0) add(region, place, where, tint);
}

// Every page has a white corner, so a plain colour goes with whatever was drawn before it.
void DrawList::fill(const Transform& place, const Rect& where, Colour colour) {
    // The empty texture range puts all four corners at (0, 0). Taking over the last page avoids a
    // new batch while the clip stays the same.
    add({runs.empty() ? -1 : runs.back().page, {}, {}}, place, where, colour);
}

void DrawList::add(const Region& region, const Transform& place, const Rect& where, Colour colour) {
    // Alpha 255 at opacity 0.5 becomes 128.
    colour.a = static_cast<std::uint8_t>(std::lround(colour.a * opacities.back()));
    const Box& clip = clips.back();
    const Corners at = ::corners(view * place, where);
    // Rounded outwards here, so a quad that covers just part of a pixel is kept.
    if (colour.a == 0 || blank(common(clip, around(at, std::floor, std::ceil)))) return;

    // Only the last batch may grow: joining an earlier one would change what lies on top.
    if (runs.empty() || runs.back().page != region.page || runs.back().clip != clip)
        runs.push_back({region.page, clip, quads(), 0});
    ++runs.back().count;

    const auto [from, to] = std::pair(region.from, region.to);
    const Corners texture{from, {to.x, from.y}, to, {from.x, to.y}};
    for (int i = 0; i < 4; ++i) corners.push_back({at[i], texture[i], colour});
}

// Pictures are clear around what they show.
bool DrawList::isOpaque(int page, int quad, Vec2 pixel) const {
    const Vertex* corner = &corners[static_cast<std::size_t>(quad) * 4];
    const Vec2 from = corner[0].at, along = corner[1].at - from, down = corner[3].at - from;
    // With the quad's upper and left edges as axes, the pixel becomes a share from 0 to 1 of each,
    // even on a turned quad. A quad without area gives (0, 0), which the next line rejects.
    const Vec2 share = Transform{along.x, along.y, down.x, down.y, from.x, from.y}.undo(pixel);
    if (share.x <= 0 || share.y <= 0 || share.x >= 1 || share.y >= 1 || corner[0].colour.a < 128) return false;
    if (page < 0) return true;
    const Bitmap& bitmap = atlas().pages()[page]->bitmap;
    // Reckoned from the picture's own first pixel, so that it's the same wherever on the page the picture lies
    const auto pixelAt = [](float from, float to, float part, int side) {
        // From 0.25 to 0.5 on a side of 256, half the way is 64 + 32 = 96. Rounding down also
        // suits mirrored pictures: just after the start of 0.5 to 0.25 comes 128 - 1 = 127.
        return std::lround(from * side) + std::lround(std::floor((to - from) * side * part));
    };
    const Vec2 first = corner[0].texture, last = corner[2].texture;
    const std::size_t x = pixelAt(first.x, last.x, share.x, bitmap.width),
                      y = pixelAt(first.y, last.y, share.y, bitmap.height);
    return bitmap.pixels.at(y * bitmap.width + x) >> 24 > 127;
}

bool DrawList::hides(Vec2 pixel, int first) const {
    // Goes from the top down and stops at the first batch that lies wholly before `first`.
    for (auto run = runs.rbegin(); run != runs.rend() && run->first + run->count > first; ++run)
        for (int quad = std::max(run->first, first); quad < run->first + run->count; ++quad)
            if (isOpaque(run->page, quad, pixel)) return true;
    return false;
}

void DrawList::fade(int first, float opacity) {
    // Quads that become clear stay in their batches, so the numbers of the others hold.
    for (auto corner = corners.begin() + first * 4; corner != corners.end(); ++corner)
        corner->colour.a = static_cast<std::uint8_t>(std::lround(corner->colour.a * opacity));
}
