/*
 * Drives a picture to the left by a set distance, puts it back, waits and starts again with
 * another car. All movement goes through drive(), which keeps position and driven in step, so
 * driving back by driven always leads to the start.
 */
#include "world/scenery/CarMove.h"

#include "engine/base/Random.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Scene.h"
#include "engine/scene/Templates.h"
#include "engine/world/Sprite.h"

namespace {
constexpr float triggerDistance = 30;
constexpr int firstOnTheRoad = 2, cars = 10;  // of CarSprite
}  // namespace

void CarMove::configure(const Element& element) {
    moveDistance = element.number("run");
    moveSpeed = element.number("speed", 5);
    waits = element.has("waits");
}

void CarMove::bind(Binder& b) { b("car", Img_Car); }

void CarMove::shown() {
    ResetCar();
    if (!waits) StartMoving();
}

void CarMove::StartMoving() {
    // A second loop would move the same car twice per tick.
    if (!loop.running()) loop = Component::start(MoveLoop());
}

void CarMove::ResetCar() {
    // The loop stops first, so that it can't drive on from the start.
    loop.stop();
    drive(-driven);
}

void CarMove::drive(float distance) {
    object().setPosition(object().position() - Vec2{distance, 0});
    driven += distance;
}

Routine CarMove::MoveLoop() {
    while (true) {
        Img_Car->show("CarSprite", dice().between(firstOnTheRoad, cars));
        while (driven < moveDistance) {
            const bool before = driven < triggerDistance;
            // The last step is cut to what is left: at 67.95 of 68 the car moves 0.05 at most.
            drive(std::min(moveSpeed * static_cast<float>(scene().clock.delta()), moveDistance - driven));
            // Fires only on the step that crosses the mark, say from 29.9 to 30. A run shorter
            // than 30 never gets there.
            if (before && driven >= triggerDistance && onReachedTrigger) onReachedTrigger();
            co_await nextTick();
        }
        drive(-driven);
        co_await seconds(dice().real(0.5f, 1.5f));
    }
}
