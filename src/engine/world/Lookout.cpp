#include "engine/world/Lookout.h"

#include "engine/drawing/Camera.h"
#include "engine/drawing/SceneDrawing.h"
#include "engine/world/Collider.h"
#include "engine/world/SpriteArea.h"

namespace {

constexpr float finest = 20;  // pixels of a cell

}  // namespace

Lookout::Lookout(const Object& world, const Rect& area) : area(area) {
    draw(world);
    while (pictures().finish()) draw(world);  // some may not have been found or made yet
}

void Lookout::draw(const Object& world) {
    const float pixelsACell = std::min(finest, camera().toPixels().a);  // on a small screen no picture is made anew
    frame.begin(area.size * pixelsACell);
    frame.setView({pixelsACell, 0, 0, -pixelsACell, -area.left() * pixelsACell, area.top() * pixelsACell});
    things.clear();
    const auto quads = [this] { return static_cast<int>(frame.vertices().size() / 4); };
    for (const WorldPart& part : partsOf(world, [this](const Graphic& graphic) { return isNear(graphic); })) {
        const bool flat = part.level == SortLevel::Floor;
        if (!flat && part.level != SortLevel::Standing) continue;
        const int first = quads();
        drawPart(frame, part);
        if (quads() > first)
            things.push_back({part.graphic, part.inFront, flat ? INFINITY : part.feet, first, quads() - first});
    }
    pages.clear();
    for (const DrawList::Batch& batch : frame.batches()) pages.insert(pages.end(), batch.count, batch.page);
}

// Most pictures of a place are far away, and needn't be made for this.
bool Lookout::isNear(const Graphic& graphic) const {
    const auto* sprite = dynamic_cast<const Sprite*>(&graphic);
    if (!sprite) return true;
    constexpr float largest = 12;  // cells that any picture reaches
    const Transform& world = sprite->object().toWorld();
    const Vec2 away = world * Vec2{} - area.middle;
    if (std::max(std::abs(away.x), std::abs(away.y)) > largest + area.size.y) return false;
    const PictureHandle picture = pictures().at(sprite->shownAddress());
    if (!picture) return true;
    const Rect own = areaOf(*sprite, *picture);
    const float reach = own.size.length() / 2 * std::hypot(world.a, world.b);
    return Area{world * own.middle, {}, reach}.overlaps({area.middle, area.size / 2});
}

bool Lookout::isOpaque(int quad, Vec2 pixel) const {
    const DrawList::Vertex* corners = &frame.vertices()[quad * 4];
    const Vec2 corner = corners[0].at, along = corners[1].at - corner, down = corners[3].at - corner;
    const Vec2 share = Transform{along.x, along.y, down.x, down.y, corner.x, corner.y}.undo(pixel);
    if (share.x <= 0 || share.y <= 0 || share.x >= 1 || share.y >= 1 || corners[0].colour.a < 128) return false;
    if (pages[quad] < 0) return true;
    const Bitmap& bitmap = atlas().pages()[pages[quad]]->bitmap;
    const Vec2 texel = corners[0].texture + (corners[2].texture - corners[0].texture) * share;
    const auto x = static_cast<std::size_t>(texel.x * bitmap.width),
               y = static_cast<std::size_t>(texel.y * bitmap.height);
    return bitmap.pixels.at(y * bitmap.width + x) >> 24 > 127;
}

const Lookout::Thing* Lookout::at(Vec2 spot, Filter wanted, float line) const {
    const Vec2 pixel = frame.toPixels() * spot;
    for (auto thing = things.rbegin(); thing != things.rend(); ++thing)
        for (int quad = thing->firstQuad; quad < thing->firstQuad + thing->quads; ++quad)
            if (thing->feet >= line && isOpaque(quad, pixel) && wanted(thing->graphic->object())) return &*thing;
    return nullptr;
}
