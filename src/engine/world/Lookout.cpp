#include "engine/world/Lookout.h"

#include <ranges>

#include "engine/drawing/Camera.h"
#include "engine/drawing/DrawList.h"
#include "engine/world/SpriteArea.h"

namespace {

// Most pictures of a place are far away, and needn't be made for this.
bool mayReach(const Graphic& graphic, Vec2 spot) {
    const auto* sprite = dynamic_cast<const Sprite*>(&graphic);
    const PictureHandle picture = sprite ? pictures().at(sprite->shownAddress()) : nullptr;
    return !picture || areaOf(*sprite, *picture).contains(sprite->object().toWorld().undo(spot));
}

bool isOpaqueAt(Vec2 spot, const WorldPart& part) {
    constexpr float finest = 20;                                  // pixels of a cell
    const float scale = std::min(finest, camera().toPixels().a);  // on a small screen no picture is made anew
    constexpr Vec2 middle{0.5f, 0.5f};
    DrawList pixel;
    pixel.begin({1, 1});
    pixel.setView({scale, 0, 0, -scale, middle.x - spot.x * scale, middle.y + spot.y * scale});
    drawPart(pixel, part);
    return pixel.hides(middle);
}

}  // namespace

std::optional<WorldPart> seenAt(const Object& world, Vec2 spot, const std::function<bool(const WorldPart&)>& wanted) {
    std::optional<WorldPart> seen;
    do {  // some pictures may not have been found or made yet
        seen.reset();
        for (const WorldPart& part :
             partsOf(world, [spot](const Graphic& one) { return mayReach(one, spot); }) | std::views::reverse)
            if (part.level >= SortLevel::Floor && wanted(part) && isOpaqueAt(spot, part)) {
                seen = part;
                break;
            }
    } while (pictures().finish());
    return seen;
}
