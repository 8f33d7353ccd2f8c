#include "figures/CreatureFigure.h"

#include <numbers>

#include "engine/scene/Binder.h"
#include "engine/scene/Scene.h"
#include "engine/world/Sprite.h"

namespace {

constexpr double breath = 0.6, step = 0.18, leapTime = 0.3;  // seconds
constexpr float pressed = 0.94f, hop = 0.06f, leapReach = 0.25f, leapTurn = 10;

}  // namespace

void CreatureFigure::bind(Binder& b) { b("picture", picture); }

void CreatureFigure::wear(int creature) { picture->show("Animations/Creature", creature); }

void CreatureFigure::leap() { leapLeft = leapTime; }

void CreatureFigure::tick() {
    const double passed = scene().clock.delta();
    time += passed / (walks ? step : breath);
    leapLeft = std::max(0.0, leapLeft - passed);

    const bool down = static_cast<long>(time) % 2 == 1;
    const auto out = static_cast<float>(std::sin(std::numbers::pi * leapLeft / leapTime));
    object().setScale({1, down ? pressed : 1});
    object().setPosition({0, (walks && !down ? hop : 0) - out * leapReach});
    object().setRotation(out * leapTurn);
}
