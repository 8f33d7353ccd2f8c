#include "world/scenery/ShopRoom.h"

#include <algorithm>

#include "engine/drawing/Backdrop.h"
#include "engine/drawing/Camera.h"
#include "engine/drawing/DrawList.h"
#include "engine/drawing/SortGroup.h"
#include "engine/scene/Templates.h"
#include "engine/world/Sprite.h"
#include "engine/world/TileMap.h"
#include "npc/EmtyNPC.h"

namespace {

// Lies over the street. It thins out when a scene looks elsewhere and leaves the room open.
class Shade : public Graphic {
   public:
    void draw(DrawList& list, const Transform&) override {
        constexpr float near = 7, far = 11, darkest = 140;
        const Vec2 away = camera().position - object().worldPosition();
        const float share = std::clamp((far - std::hypot(away.x, away.y)) / (far - near), 0.f, 1.f);
        list.fill({}, camera().view(), {56, 48, 88, static_cast<std::uint8_t>(darkest * share)});
    }
};

Backdrop& backdropOf(Object& thing) {
    auto* backdrop = thing.component<Backdrop>();
    return backdrop ? *backdrop : thing.add<Backdrop>();
}

// The highest point that is seen of it, in the world
float topOf(Object& thing) {
    float top = thing.worldPosition().y;
    if (!thing.shown()) return top;
    if (auto* sprite = thing.component<Sprite>())
        if (const auto ink = sprite->ink()) top = std::max(top, (thing.toWorld() * Vec2{ink->middle.x, ink->top()}).y);
    for (auto& part : thing.children()) top = std::max(top, topOf(*part));
    return top;
}

}  // namespace

void ShopRoom::configure(const Element& element) { name = element.text("front"); }

void ShopRoom::created() {
    front = object().parent()->find(name);
    for (auto& thing : object().parent()->children())
        if (thing->component<EmtyNPC>()) backdropOf(*thing);

    Object& floor = *object().find("map");
    Object& shade = floor.add("shade");
    shade.setPosition(floor.get<TileMap>().size() / 2);
    shade.add<SortGroup>(SortLevel::Sky);
    shade.add<Shade>();
}

// People and things that a scene has brought along may be meant to stand in the room: only those of the street step
// back.
void ShopRoom::open(bool isOpen) {
    if (front) front->setShown(!isOpen);
    for (auto& thing : object().parent()->children()) {
        const bool isGuest = thing->name == "prop" || (thing->component<EmtyNPC>() && !thing->component<Backdrop>());
        if (!isGuest && !thing->component<ShopRoom>()) backdropOf(*thing).on = isOpen;
    }
}

// From the lower edge of its front wall. The map goes on for a cell on either side.
Rect ShopRoom::house() const {
    constexpr float wall = 0.7f;
    const Object& map = *object().find("map");
    const Vec2 size = map.get<TileMap>().size();
    return {map.worldPosition() + size / 2 - Vec2{0.5f, wall}, size - Vec2{1, 0}};
}

// The room would cut off the heads of those who stand before it, and the lamps.
void ShopRoom::lateTick() {
    constexpr float tallest = 5, beside = 0.7f;
    const Rect room = house();
    for (auto& thing : object().parent()->children()) {
        auto* backdrop = thing->component<Backdrop>();
        if (!backdrop || !backdrop->on) continue;
        const Vec2 feet = thing->worldPosition();
        const bool isBefore = std::abs(feet.x - room.middle.x) < room.size.x / 2 + beside && feet.y < room.bottom() &&
                              feet.y > room.bottom() - tallest;
        backdrop->away = isBefore && topOf(*thing) > room.bottom();
    }
}
