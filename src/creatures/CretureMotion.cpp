/*
 * Lets a creature stroll around the spot where it stands. UID has to be set before FirstSetting(),
 * which dresses the figure and notes that spot; from then on each showing starts the endless walk
 * anew.
 */
#include "creatures/CretureMotion.h"

#include "engine/scene/Binder.h"
#include "engine/world/Sprite.h"
#include "figures/CreatureFigure.h"
#include "figures/ways/Strolling.h"
#include "figures/ways/Walker.h"
#include "hub/floor/Things.h"

void CretureMotion::bind(Binder& b) {
    b("Figure", figure);
    b("ImgAcc", ImgAcc);
    b("SwimRing", ring);
    walker = object().add<Walker>();
    walker->onStep = [this](Vec2 way) { figure->turnTo(way); };
    walker->speed = 0.6f;
    walker->offset = {0, -0.01f};  // before a person on the same cell

    auto& feet = object().add<Collider>();
    feet.shape = Collider::Shape::Circle;
    feet.size = {0.8f, 0.8f};
    feet.carried = true;
}

void CretureMotion::FirstSetting() {
    figure->wear(UID);
    startPos = walker->cell();
    // If the object was shown before this call, shown() had no spot yet and started nothing.
    if (object().shown()) shown();
}

void CretureMotion::shown() {
    // Otherwise two loops could steer the same walker.
    strolling.stop();
    if (startPos) strolling = start(MainLoop());
}

Routine CretureMotion::MainLoop() {
    constexpr int reach = 8;
    constexpr double idleAfterArrive = 7, failRetryDelay = 0.5;
    figure->walks = false;
    co_await nextTick();  // the walls of its place may be shown after it
    while (true) {
        const Path path = strollFrom(walker->cell(), *startPos, reach);
        figure->walks = true;
        co_await walker->walk(path);
        figure->walks = false;
        // An empty path means that no walk was found. The short wait before the next try also
        // keeps the loop from spinning without a pause.
        co_await seconds(path.empty() ? failRetryDelay : idleAfterArrive);
    }
}

void CretureMotion::carry(int load) {
    ImgAcc->show("MapSprite", load);
    ImgAcc->object().show();
}

// The little ghost floats over the water.
void CretureMotion::PoolSetting(bool swims) { ring->setShown(swims && UID != Item::LittleGhost); }
