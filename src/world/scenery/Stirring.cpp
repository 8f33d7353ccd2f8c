/*
 * Moves a thing a little in each tick, by a formula of the game clock that a word in its element
 * chooses. configure picks the formula, created remembers the pose the thing was placed in, and
 * tick adds the formula's result to that pose, so that errors never add up.
 */
#include "world/scenery/Stirring.h"

#include <cmath>
#include <map>

#include "engine/scene/Scene.h"
#include "engine/scene/Templates.h"
#include "engine/world/Sprite.h"

void Stirring::configure(const Element& element) {
    using std::sin;
    static const std::map<std::string, Pose (*)(float)> motions{
        {"sway", [](float t) { return Pose{.turned = 2.2f * sin(t * 1.5f) + 0.6f * sin(t * 3.7f)}; }},
        {"bob", [](float t) { return Pose{.moved = {0, 0.06f * sin(t * 1.6f)}, .turned = 1.5f * sin(t * 1.1f)}; }},
        {"spin", [](float t) { return Pose{.turned = -20 * t}; }},
        {"flicker", [](float t) { return Pose{.grown = 0.025f * sin(t * 7) + 0.015f * sin(t * 17)}; }},
        {"drift", [](float t) { return Pose{.moved = {1.2f * sin(t * 0.12f), 0}}; }},
        {"ripple", [](float t) { return Pose{.moved = {0.14f * sin(t), 0}, .faded = 0.3f + 0.3f * sin(t * 1.3f)}; }},
        {"steam",
         [](float t) {
             // The fraction of a three-second round. At t = 4.5 it is 0.5: the steam is 0.2 up and
             // not faded. Near 0 and 1 it is fully faded, which hides the jump back down.
             const float risen = t / 3 - std::floor(t / 3);
             return Pose{.moved = {0.05f * sin(t * 2), 0.4f * risen}, .faded = std::abs(2 * risen - 1)};
         }},
    };
    // A word that isn't in the table throws here, so tick never meets a null poseAt.
    poseAt = motions.at(element.text("does"));
}

void Stirring::created() {
    home = object().position();
    size = object().scale();
    turn = object().rotation();
}

void Stirring::tick() {
    constexpr double round = 3600;  // keeps the seconds small enough for a float
    // The place counts as seconds: a thing at (2, 1) is 4.4 ahead of one at (0, 0).
    const Pose pose = poseAt(static_cast<float>(std::fmod(scene().clock.game(), round)) + home.x * 1.7f + home.y);
    object().setPosition(home + pose.moved);
    object().setRotation(turn + pose.turned);
    object().setScale(size * (1 + pose.grown));
    // faded has to stay between 0 and 1, or the result no longer fits a byte.
    if (auto* sprite = object().component<Sprite>()) sprite->tint.a = static_cast<std::uint8_t>(255 * (1 - pose.faded));
}
