#include "world/scenery/ShopRoom.h"

#include <algorithm>

#include "engine/drawing/Backdrop.h"
#include "engine/drawing/Camera.h"
#include "engine/drawing/DrawList.h"
#include "engine/drawing/SortGroup.h"
#include "engine/scene/Templates.h"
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
