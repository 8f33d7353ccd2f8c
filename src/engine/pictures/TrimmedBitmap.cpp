/*
 * Moves the four edges inwards over clear pixels, copies what is left into the bitmap and returns
 * its place, with y pointing up while the rows of the bitmap go down.
 */
#include "engine/pictures/TrimmedBitmap.h"

Rect trim(Bitmap& bitmap) {
    const int width = bitmap.width, height = bitmap.height;
    const auto& pixels = bitmap.pixels;
    int left = 0, right = width, top = 0, bottom = height;
    const auto clear = [&](int x, int y) { return pixels[std::size_t(y) * width + x] >> 24 == 0; };
    // The loops below move an edge only if the next line is clear too, which leaves one clear line
    // on each side that had any. A bitmap that is all clear ends as a single pixel.
    const auto clearRow = [&](int y) {
        return std::ranges::all_of(std::views::iota(left, right), [&](int x) { return clear(x, y); });
    };
    const auto clearColumn = [&](int x) {
        return std::ranges::all_of(std::views::iota(top, bottom), [&](int y) { return clear(x, y); });
    };
    while (bottom - top > 1 && clearRow(top) && clearRow(top + 1)) ++top;
    while (bottom - top > 1 && clearRow(bottom - 1) && clearRow(bottom - 2)) --bottom;
    while (right - left > 1 && clearColumn(left) && clearColumn(left + 1)) ++left;
    while (right - left > 1 && clearColumn(right - 1) && clearColumn(right - 2)) --right;
    const Vec2 whole(width, height), rest(right - left, bottom - top);
    if (rest == whole) return {{}, {1, 1}};

    Bitmap inner{right - left, bottom - top, {}};
    for (int y = top; y < bottom; ++y) {
        const auto line = pixels.begin() + std::ptrdiff_t(y) * width;
        inner.pixels.insert(inner.pixels.end(), line + left, line + right);
    }
    const Vec2 middle = Vec2(left, top) + rest / 2;
    bitmap = std::move(inner);
    // With 40 × 20 left at (50, 10) of 100 × 100, the middle (70, 20) becomes (0.2, 0.3) and the
    // size (0.4, 0.2).
    return {{middle.x / whole.x - 0.5f, 0.5f - middle.y / whole.y}, {rest.x / whole.x, rest.y / whole.y}};
}
