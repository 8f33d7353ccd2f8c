/*
 * Turns a tap on an object into a walk to the cell at a configured offset from it, worked out from
 * where the object is when tapped.
 */
#include "world/WayIn.h"

#include <sstream>

#include "engine/Collider.h"
#include "engine/Tappable.h"
#include "engine/Templates.h"
#include "world/GameManager.h"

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
