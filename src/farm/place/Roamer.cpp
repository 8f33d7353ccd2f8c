/*
 * Walks an animal to one random cell after another: shown() starts the endless routine, and stay()
 * ends it until shown() runs again.
 */
#include "farm/place/Roamer.h"

#include "engine/base/Random.h"
#include "engine/scene/Binder.h"
#include "engine/world/Sprite.h"

void Roamer::bind(Binder& b) {
    b("picture", picture);
    walker = object().add<Walker>();
    walker->speed = 1;
    walker->onStep = [this](Vec2 way) {
        // The picture looks left, so a step to the right mirrors it with -1. Steps that go mainly
        // up or down keep the side it had.
        if (std::abs(way.x) > std::abs(way.y)) picture->object().setScale({way.x > 0 ? -1.f : 1.f, 1});
        step(way);
    };
}

void Roamer::shown() { roaming = start(AutoMoveLoop()); }

Routine Roamer::AutoMoveLoop() {
    constexpr double hesitation = 1, pause = 10;
    for (double wait = hesitation;;) {
        rest();
        co_await seconds(wait);
        const Cell target{dice().between(bottomLeft.x, topRight.x + 1), dice().between(bottomLeft.y, topRight.y + 1)};
        const Path path = findPath(walker->cell(), target, ways);
        // An empty path costs one second before the next try; after a real walk the rest is ten.
        wait = path.empty() ? hesitation : pause;
        co_await walker->walk(path);
    }
}

void Roamer::stay() {
    roaming.stop();
    walker->standOnCell();
}
