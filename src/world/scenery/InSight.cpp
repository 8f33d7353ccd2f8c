/*
 * Works out who or what is seen at a point of the world, and how much of somebody on a cell is
 * covered. A constructor fixes the area around a tap or a cell, and the questions go to the one
 * Lookout made there, with a filter for the pictures that count. A picture may be just a part of a
 * figure, so the filters climb from it through its parents until they meet the component that
 * tells whose it is.
 */
#include "world/scenery/InSight.h"

#include <algorithm>
#include <array>

#include "creatures/monsters/Hittable.h"
#include "engine/scene/Animator.h"
#include "engine/ui/Canvas.h"
#include "engine/world/Collider.h"
#include "engine/world/Tappable.h"
#include "hub/ControllCenter.h"
#include "npc/EmtyNPC.h"
#include "world/player/isBird_Action.h"
#include "world/player/isPlayerPet.h"
#include "world/player/isPlayerState.h"
#include "world/scenery/CarMove.h"

namespace {

constexpr float chin = 0.8f, hat = 1.8f, shoulder = 0.3f;
constexpr std::array gaps{Vec2{0.35f, 0}, Vec2{0, 0.2f}};  // between the parts of one picture, on either side of a tap

const Object* figureOf(const Object& part) {
    for (const Object* one = &part; one; one = one->parent())
        if (one->component<Animator>() || one->component<Hittable>()) return one;
    return nullptr;
}
template <class Kind>
Kind* ownerOf(const Object* part) {
    // A null part ends the climb at once, so what seenAt returns can be passed on without a test.
    for (; part; part = part->parent())
        if (auto* owner = part->component<Kind>()) return owner;
    return nullptr;
}
bool isScenery(const Object& part) { return !figureOf(part); }
// The player, animals, monsters and cars come and go; townspeople stay where they are.
bool stays(const Object& part) {
    return isScenery(part) ? !ownerOf<CarMove>(&part) : figureOf(part)->component<EmtyNPC>() != nullptr;
}
bool isBird(const Object& part) {
    const Object* figure = figureOf(part);
    return figure && figure->component<isBird_Action>();
}
bool isPlayer(const Object& part) {
    const Object* figure = figureOf(part);
    return figure && figure->component<isPlayerState>();
}
bool isOther(const Object& part) { return !isPlayer(part) && !isBird(part); }

bool answers(const Object& part) {
    // The nearest collider decides: a solid one doesn't answer, even if a trigger lies further up.
    const auto* ground = ownerOf<Collider>(&part);
    return !isScenery(part) || ownerOf<Tappable>(&part) || (ground && ground->trigger);
}

// The body stands on the middle of its cell and is two cells high. A reach of 5 makes an area of
// 11 by 12 cells.
Rect aroundBody(Cell cell, float reach) {
    constexpr Vec2 body{1, 2};
    return {cell.middle() + Vec2{0, body.y / 2}, body + Vec2{reach, reach} * 2};
}

// Whoever taps a roof is led to the foot of the house.
Rect aroundTap(Vec2 spot) {
    constexpr float tallest = 9;
    // Lowering the middle by half of what is added keeps the upper edge in place. For a cell with
    // its middle at y = 10, the area from 5 to 17 becomes one from -4 to 17.
    Rect area = aroundBody(Cell::at(spot), InSight::farthest);
    area.middle.y -= tallest / 2;
    area.size.y += tallest;
    return area;
}

}  // namespace

InSight::InSight(Vec2 tapped) : sight(layer("world"), aroundTap(tapped)) {}
InSight::InSight(Cell cell, float around) : sight(layer("world"), aroundBody(cell, around)) {}

// What is covered of somebody on that cell between two heights
float InSight::hiddenShare(Cell cell, float from, float to, float side, float apart) const {
    const Vec2 feet = cell.middle();
    // Points of a grid are tested, and those count as hidden where something that stays has its
    // feet level with these or further down. From 0 to 1.8, with 0.3 to either side and steps of
    // 0.2, that makes 9 rows of 4, so 36 points.
    int hidden = 0, all = 0;
    for (float y = from + apart / 2; y < to; y += apart)
        for (float x = -side; x < side + apart / 2; x += apart, ++all)
            if (const auto* front = sight.at(feet + Vec2{x, y}, stays); front && front->feet <= feet.y) ++hidden;
    return static_cast<float>(hidden) / all;
}

float InSight::hiddenShare(Cell cell) const { return hiddenShare(cell, 0, hat, shoulder); }

// One knows people by their faces.
float InSight::hiddenFace(Cell cell) const { return hiddenShare(cell, chin, hat, shoulder); }

bool InSight::isHidden(Cell cell) const {
    // Of the 36 points of the body 15 must be hidden, or 9 of the 20 of the face, so a covered
    // face is enough on its own.
    constexpr float tooMuch = 0.4f;
    return hiddenShare(cell) > tooMuch || hiddenFace(cell) > tooMuch;
}

bool InSight::showsHeadOnly(Cell cell) const { return hiddenShare(cell, 0, chin, shoulder) > 0.5f; }

bool InSight::hidesMuch(Cell cell) const {
    // The last test has a finer grid of 8 rows of 9 points, where 3 of the 72 are already too
    // many.
    constexpr float chest = 0.3f, ears = 1.1f, cheek = 0.4f, flank = 0.5f, whisker = 0.1f;
    return hiddenShare(cell) > 0.2f || hiddenShare(cell, 0, ears, flank) > 0.2f ||
           hiddenShare(cell, chest, ears, cheek, whisker) > 0.03f;
}

// What lies behind an open room isn't tapped.
const Lookout::Thing* InSight::inFrontAt(Vec2 spot, Lookout::Filter wanted) const {
    const auto* thing = sight.at(spot, wanted);
    return thing && thing->inFront ? thing : nullptr;
}

const Object* InSight::seenAt(Vec2 spot) const {
    const auto* seen = inFrontAt(spot, isOther);
    return seen ? &seen->graphic->object() : nullptr;
}

// Whoever taps between the stalks of flowers or the planks of a bench means these.
const Lookout::Thing* InSight::at(Vec2 spot, Lookout::Filter wanted) const {
    const auto* thing = inFrontAt(spot, wanted);
    if (thing && !std::isinf(thing->feet)) return thing;
    // A tap at (3, 2) looks at x = 2.65 and 3.35, then at y = 1.8 and 2.2. Both sides must show
    // the very same picture, else a tap between two neighbours would pick one of them.
    for (const Vec2 gap : gaps) {
        const auto* beside = inFrontAt(spot - gap, wanted);
        if (beside && beside == inFrontAt(spot + gap, wanted) && !std::isinf(beside->feet)) return beside;
    }
    return thing;
}

const Lookout::Thing* InSight::sceneryAt(Vec2 spot) const { return at(spot, isScenery); }
const Lookout::Thing* InSight::whatStaysAt(Vec2 spot) const { return at(spot, stays); }
const Lookout::Thing* InSight::whatStandsOn(Cell cell) const {
    // Asks the Lookout itself, as inFrontAt would drop what isn't in front.
    return sight.at(cell.middle(), isScenery, cell.middle().y - 0.6f);
}

EmtyNPC* InSight::personAt(Vec2 spot) const { return ownerOf<EmtyNPC>(seenAt(spot)); }
Hittable* InSight::monsterAt(Vec2 spot) const { return ownerOf<Hittable>(seenAt(spot)); }
isPlayerPet* InSight::petAt(Vec2 spot) const { return ownerOf<isPlayerPet>(seenAt(spot)); }

// Also between their cheek and shoulder, and where a string of flags or a branch hangs before them. But what answers is
// meant itself.
bool InSight::isPlayerAt(Vec2 spot) const {
    // The first step is the spot itself, so a direct hit is near in all four directions.
    const auto isNear = [&](Vec2 way) {
        constexpr std::array steps{0.f, 0.1f, 0.2f, 0.3f};
        return std::ranges::any_of(steps, [&](float away) { return sight.at(spot + way * away, isPlayer); });
    };
    // The player must be found on two opposite sides. A tap just beside the shoulder finds them on
    // one side only and fails.
    if (!(isNear({-1, 0}) && isNear({1, 0})) && !(isNear({0, -1}) && isNear({0, 1}))) return false;
    const auto* front = sight.at(spot, [](const Object& one) { return !isBird(one); });
    return !front || isPlayer(front->graphic->object()) ||
           (!answers(front->graphic->object()) && !isHidden(hub().Player_isMe->walker->cell()));
}
