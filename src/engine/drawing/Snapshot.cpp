/*
 * Draws the quads of a list into a bitmap, pixel by pixel. snapshot() splits each quad into two
 * triangles; fill() walks their pixels within the clip, gets a colour from the atlas page through
 * sample() and lays it over the picture with blended(). The batches must be taken in their order,
 * since each pixel is mixed with what is there already.
 */
#include "engine/drawing/Snapshot.h"

#include <cmath>

namespace {

using Vertex = DrawList::Vertex;

// Channels from 0 to 255 as floats, so that weighted sums aren't rounded before blended() packs
// them. Red is the lowest byte: 0xFF0000FF is opaque red.
struct Light {
    float r = 0, g = 0, b = 0, a = 0;

    Light() = default;
    explicit Light(std::uint32_t pixel) : r(pixel & 255), g(pixel >> 8 & 255), b(pixel >> 16 & 255), a(pixel >> 24) {}
    Light operator+(const Light& o) const { return {r + o.r, g + o.g, b + o.b, a + o.a}; }
    Light operator*(float f) const { return {r * f, g * f, b * f, a * f}; }

   private:
    Light(float r, float g, float b, float a) : r(r), g(g), b(b), a(a) {}
};

// The colour between the four nearest pixels
Light sample(const Bitmap& page, float x, float y) {
    // Whole numbers are the middles of pixels: x = 2.25 takes three quarters of column 2 and one
    // quarter of column 3.
    const int left = static_cast<int>(std::floor(x)), top = static_cast<int>(std::floor(y));
    const float right = x - left, low = y - top;
    // A page has pixels only down to the last row that a picture reached, so going by its height
    // could read past the end.
    const int rows = static_cast<int>(page.pixels.size()) / page.width;  // that are in use
    auto pixel = [&](int column, int row) {
        column = std::clamp(column, 0, page.width - 1);
        row = std::clamp(row, 0, rows - 1);
        return Light(page.pixels[row * page.width + column]);
    };
    return (pixel(left, top) * (1 - right) + pixel(left + 1, top) * right) * (1 - low) +
           (pixel(left, top + 1) * (1 - right) + pixel(left + 1, top + 1) * right) * low;
}

std::uint32_t blended(std::uint32_t below, const Light& above, Colour tint) {
    const Light ground(below);
    // Both alphas together, from 0 to 1. White over black with a tint alpha of 128 gives 0.502,
    // and so 128 in each channel; the 0.5 in mix() rounds.
    const float alpha = above.a * tint.a / (255 * 255);
    auto mix = [alpha](float under, float over, std::uint8_t shade) {
        return static_cast<std::uint32_t>(under + (over * shade / 255 - under) * alpha + 0.5f);
    };
    return 0xFF000000u | mix(ground.b, above.b, tint.b) << 16 | mix(ground.g, above.g, tint.g) << 8 |
           mix(ground.r, above.r, tint.r);
}

// Needs two different heights. fill() sees to that by choosing an edge that spans the middle of
// the row.
float crossing(const Vertex& a, const Vertex& b, float y) {
    return a.at.x + (b.at.x - a.at.x) * ((y - a.at.y) / (b.at.y - a.at.y));
}

// Fills the pixels whose middle lies in the triangle, so that neighbours neither overlap nor leave a gap.
void fill(Bitmap& picture, const DrawList::Box& clip, const Bitmap* page, std::array<Vertex, 3> corners) {
    auto& [a, b, c] = corners;
    const Vec2 ab = b.at - a.at, ac = c.at - a.at;
    const float area = ab.x * ac.y - ab.y * ac.x;
    if (area == 0) return;
    // How far the texture moves per pixel to the right and down. This needs the corners as they
    // were given, so it comes before the sort; `origin` is a copy because a, b and c name other
    // vertices afterwards.
    const Vec2 tab = b.texture - a.texture, tac = c.texture - a.texture;
    const Vec2 across = (tab * ac.y - tac * ab.y) / area, down = (tac * ab.x - tab * ac.x) / area;
    const Vertex origin = a;
    std::ranges::sort(corners, {}, [](const Vertex& one) { return one.at.y; });

    // The first pixel whose middle is at or past the edge: 2.5 gives 2, 2.6 gives 3. The end of a
    // span follows the same rule, so a pixel on a shared edge goes to one triangle only.
    const auto first = [](float edge) { return static_cast<int>(std::ceil(edge - 0.5f)); };
    for (int y = std::max(first(a.at.y), clip.top); y < std::min(first(c.at.y), clip.bottom); ++y) {
        const float middle = y + 0.5f;
        const auto [left, right] =
            std::minmax({crossing(a, c, middle), middle < b.at.y ? crossing(a, b, middle) : crossing(b, c, middle)});
        for (int x = std::max(first(left), clip.left); x < std::min(first(right), clip.right); ++x) {
            auto& pixel = picture.pixels[y * picture.width + x];
            const Vec2 at = origin.texture + across * (x + 0.5f - origin.at.x) + down * (middle - origin.at.y);
            // The half pixel leads from texture places to sample()'s counting from middles.
            // Without a page the quad is white, and its tint alone shows.
            const Light above =
                page ? sample(*page, at.x * page->width - 0.5f, at.y * page->height - 0.5f) : Light(0xFFFFFFFF);
            // One colour for the whole triangle. Both halves of a quad begin with the same corner,
            // so they match.
            pixel = blended(pixel, above, origin.colour);
        }
    }
}

}  // namespace

Bitmap snapshot(const DrawList& list, Colour background) {
    const int width = static_cast<int>(list.size().x), height = static_cast<int>(list.size().y);
    const std::uint32_t ground = 0xFF000000u | background.b << 16 | background.g << 8 | background.r;
    Bitmap picture{width, height, std::vector<std::uint32_t>(static_cast<std::size_t>(width) * height, ground)};
    for (auto& batch : list.batches()) {
        const Bitmap* page = batch.page < 0 ? nullptr : &atlas().pages()[batch.page]->bitmap;
        for (int i = 0; i < batch.count; ++i) {
            // Batches count in quads of four vertices; corners 0 and 2 are the diagonal that both
            // triangles share.
            const Vertex* corners = &list.vertices()[4 * (batch.first + i)];
            fill(picture, batch.clip, page, {corners[0], corners[1], corners[2]});
            fill(picture, batch.clip, page, {corners[0], corners[2], corners[3]});
        }
    }
    return picture;
}
