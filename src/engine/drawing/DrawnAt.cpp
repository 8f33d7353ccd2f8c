/*
 * Tells whether a graphic shows an opaque texel at a spot in the world. It draws the graphic into
 * a DrawList of its own, so add() already drops quads that miss the pixel, and then looks up the
 * texture under the pixel's middle for each quad left. Batches of plain colour alone don't count.
 */
#include "engine/drawing/DrawnAt.h"

#include "engine/drawing/DrawList.h"
#include "engine/drawing/Graphic.h"
#include "engine/pictures/Pictures.h"
#include "engine/scene/Object.h"

namespace {

constexpr Vec2 middle{0.5f, 0.5f};  // of the only pixel

bool isOpaque(const DrawList::Vertex* corners, int page) {
    const Vec2 corner = corners[0].at, along = corners[1].at - corner, down = corners[3].at - corner;
    const Vec2 share = Transform{along.x, along.y, down.x, down.y, corner.x, corner.y}.undo(middle);
    // This rectangle reaches from 0 to 1 both ways, the shares that lie on the quad.
    if (!Rect{middle, {1, 1}}.contains(share)) return false;
    const Bitmap& bitmap = atlas().pages()[page]->bitmap;
    const Vec2 texel = corners[0].texture + (corners[2].texture - corners[0].texture) * share;
    const auto x = static_cast<std::size_t>(texel.x * bitmap.width),
               y = static_cast<std::size_t>(texel.y * bitmap.height);
    // Alpha is the top byte, and at least 128 counts as opaque.
    return bitmap.pixels.at(y * bitmap.width + x) >> 24 > 127;
}

}  // namespace

// By a frame that is one pixel large
bool isDrawnAt(Vec2 spot, Graphic& graphic) {
    constexpr float pixelsACell = 20;
    DrawList frame;
    const auto draw = [&] {
        frame.begin({1, 1});
        // Brings the spot to the pixel's middle: for (3, 2), x is 60 + 0.5 - 60 and y is -40 + 0.5
        // + 40.
        frame.setView(Transform{pixelsACell, 0, 0, -pixelsACell, middle.x - spot.x * pixelsACell,
                                middle.y + spot.y * pixelsACell});
        graphic.draw(frame, graphic.object().toWorld());
    };
    draw();
    // Tried again just once, and only if finish() reports something.
    if (frame.batches().empty() && pictures().finish()) draw();  // it may not have been made yet
    for (const auto& [page, clip, first, count] : frame.batches())
        for (int quad = first; quad < first + count; ++quad)
            if (page >= 0 && isOpaque(&frame.vertices()[quad * 4], page)) return true;
    return false;
}
