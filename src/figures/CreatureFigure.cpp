/*
 * Moves a creature without frames of animation: tick() works out scale, position and rotation anew
 * from one running time and two countdowns. leap() and bow() merely start a countdown, and
 * turnTo() picks the side and the drawing. Since tick() sets the whole transform, a position set
 * on this object from outside lasts no longer than the next tick.
 */
#include "figures/CreatureFigure.h"

#include <numbers>

#include "engine/scene/Binder.h"
#include "engine/scene/Scene.h"
#include "engine/world/Sprite.h"

namespace {

constexpr double breath = 0.6, step = 0.18, leapTime = 0.3;  // seconds
constexpr float pressed = 0.94f, hop = 0.06f, leapReach = 0.25f, bowDepth = 0.22f;
constexpr float leapTurn = 10, waddle = 5, bowTurn = 12;  // degrees

}  // namespace

void CreatureFigure::bind(Binder& b) { b("picture", picture); }

void CreatureFigure::wear(int creature) {
    sides = {pictures().get("Animations/Creature", creature), pictures().get("Animations/CreatureBack", creature)};
    if (sides[fromBehind]) picture->show(sides[fromBehind]);
}

void CreatureFigure::turnTo(Vec2 way) {
    if (way.x == 0 && way.y == 0) return;
    if (way.x != 0) looksRight = way.x > 0;
    showBack(way.y > std::abs(way.x));
}

void CreatureFigure::showBack(bool back) {
    if (std::exchange(fromBehind, back) != back && sides[back]) picture->show(sides[back]);
}

void CreatureFigure::bow() { bowLeft = bowTime; }

void CreatureFigure::leap() { leapLeft = leapTime; }

void CreatureFigure::tick() {
    const double passed = scene().clock.delta();
    // Counts beats, not seconds: one lasts 0.18 seconds when walking and 0.6 at rest. Odd beats
    // are the pressed ones.
    time += passed / (walks ? step : breath);
    leapLeft = std::max(0.0, leapLeft - passed);
    bowLeft = std::max(0.0, bowLeft - passed);
    if (!walks) showBack(false);

    const bool down = static_cast<long>(time) % 2 == 1;
    const auto out = static_cast<float>(std::sin(std::numbers::pi * leapLeft / leapTime));
    // Two bows in one countdown: with 2 seconds in all, the sine is deepest at 1.5 and 0.5 left
    // and back at zero at 1 and 0.
    const auto low = static_cast<float>(std::abs(std::sin(2 * std::numbers::pi * bowLeft / bowTime)));
    const auto sway = walks ? static_cast<float>(std::sin(std::numbers::pi * time / 2)) : 0;
    object().setScale({looksRight ? -1.f : 1.f, (down ? pressed : 1) - low * bowDepth});
    object().setPosition({0, (walks && !down ? hop : 0) - out * leapReach});
    object().setRotation(out * leapTurn + sway * waddle + low * bowTurn);
}
