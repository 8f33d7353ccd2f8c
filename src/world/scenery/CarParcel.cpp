/*
 * Moves its object left by one cell a second and puts it at 20 once it reaches -20.
 */
#include "world/scenery/CarParcel.h"

#include "engine/scene/Scene.h"

void CarParcel::tick() {
    constexpr float leftLimit = -20, rightEnd = 20, speed = 1;
    Vec2 place = object().worldPosition();
    place.x -= speed * static_cast<float>(scene().clock.delta());
    if (place.x <= leftLimit) place.x = rightEnd;
    object().setWorldPosition(place);
}
