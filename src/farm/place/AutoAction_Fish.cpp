/*
 * Keeps a roaming fish inside a small rectangle of the pond and bobs its picture on a sine wave
 * while it rests.
 */
#include "farm/place/AutoAction_Fish.h"

#include "engine/scene/Scene.h"
#include "engine/world/Sprite.h"

// The pond is a wall to everybody else.
void AutoAction_Fish::created() {
    bottomLeft = {12, -7};
    topRight = {14, -5};
    ways = {.blocking = {}};
}

void AutoAction_Fish::ImageSetting(int fish) { picture->show("Fish", fish); }

void AutoAction_Fish::tick() {
    constexpr float FloatHeight = 0.1f, FloatSpeed = 1.5f;
    if (!floats) return;
    floatTime += static_cast<float>(scene().clock.delta()) * FloatSpeed;
    // Dividing by the object's scale keeps the bobbing equally high for large and small fish.
    picture->object().setPosition({0, std::sin(floatTime) * FloatHeight / object().scale().y});
}
