#include "world/travel/WayIn.h"

#include <sstream>

#include "engine/scene/Templates.h"
#include "engine/world/Collider.h"
#include "engine/world/Tappable.h"
#include "world/player/GameManager.h"

void WayIn::configure(const Element& element) {
    Vec2 door;
    std::istringstream(element.text("door")) >> door.x >> door.y;
    setDoor(door);
}

void WayIn::setDoor(Vec2 fromHere) {
    object().get<Collider>().touchable = false;
    object().add<Tappable>().onTap = [this, fromHere] {
        GameManager::GM_->walkTo(Cell::at(object().worldPosition() + fromHere));
    };
}
