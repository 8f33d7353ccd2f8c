/*
 * Turns a tap into what is meant by it and into the cell where the player should go. Tapped first
 * finds the picture at or near the spot and the foot it stands on; answers() looks for a handler
 * from there, and standpoint() describes a Goal, for which nearestTo() chooses among the cells
 * that can be reached. Colliders, walkers and the player are read afresh at each call, so an
 * answer holds for that moment only.
 */
#include "world/scenery/Standpoint.h"

#include <algorithm>

#include "creatures/monsters/Hittable.h"
#include "engine/drawing/Backdrop.h"
#include "engine/drawing/Graphic.h"
#include "engine/ui/Canvas.h"
#include "engine/world/Contacts.h"
#include "engine/world/Lookout.h"
#include "engine/world/Sprite.h"
#include "engine/world/Tappable.h"
#include "home/GridControll.h"
#include "hub/ControllCenter.h"
#include "world/player/isBird_Action.h"
#include "world/player/isPlayerState.h"
#include "world/scenery/HouseShell.h"
#include "world/scenery/Lake.h"
#include "world/travel/WayIn.h"

namespace {

// The climb starts with the object itself, and a null object gives null, so a missing picture
// needs no test.
template <class Test>
const Object* upFrom(const Object* one, const Test& test) {
    while (one && !test(*one)) one = one->parent();
    return one;
}
const Object* pictureOf(const std::optional<WorldPart>& part) { return part ? &part->graphic->object() : nullptr; }

bool isPlayer(const Object& one) { return &one == &hub().Player_isMe->object(); }
bool isBird(const Object& one) { return hub().Player_Bird && &one == &hub().Player_Bird->object(); }
bool isBackdrop(const Object& one) {
    const auto* backdrop = one.component<Backdrop>();
    return backdrop && backdrop->on;
}

bool isTapped(const Object& one) {
    const auto* tappable = one.component<Tappable>();
    return tappable && tappable->onTap;
}
// Something happens to whoever steps on it: it is picked up, tended or caught.
bool isZone(const Collider& ground) { return ground.trigger && ground.touchable; }
bool isFind(const Object& one) {
    const auto* ground = one.component<Collider>();
    // What can be hit is no find, even if it has a zone: the player isn't sent to step on it.
    return ground && isZone(*ground) && !one.component<Hittable>();
}
bool isAnswer(const Object& one) { return isTapped(one) || isFind(one) || one.component<Walker>(); }

bool isStanding(const std::optional<WorldPart>& part) { return part && part->level == SortLevel::Standing; }

std::optional<WorldPart> pictureAt(Vec2 spot) {
    // The player and the bird are looked through, and so is what is drawn above the standing
    // things, unless it answers to a tap.
    return seenAt(layer("world"), spot, [](const WorldPart& part) {
        const Object* one = &part.graphic->object();
        return !upFrom(one, isPlayer) && !upFrom(one, isBird) &&
               (part.level <= SortLevel::Standing || upFrom(one, isAnswer));
    });
}

std::optional<WorldPart> pictureAround(Vec2 spot) {
    constexpr float finger = 0.3f;
    const auto seen = pictureAt(spot);
    if (isStanding(seen) || upFrom(pictureOf(seen), isAnswer)) return seen;
    // Only ground or other things that don't answer give way to a neighbour. The first that
    // answers wins, in the order below, left, right, above.
    for (const Vec2 way : {Vec2{0, -finger}, {-finger, 0}, {finger, 0}, {0, finger}})
        if (const auto beside = pictureAt(spot + way); upFrom(pictureOf(beside), isAnswer)) return beside;
    return seen;
}

// How deep indoors a place lies: a hut on a terrace has two roofs.
int roofsOver(Vec2 place, const std::vector<Rect>& rooms) {
    return static_cast<int>(std::ranges::count_if(rooms, [place](const Rect& room) { return room.contains(place); }));
}

// Houses and fences are drawn by their tiles, like the ground.
bool isFence(const std::optional<WorldPart>& part) {
    // Standing things drawn by anything but a Sprite count as fences, so their foot becomes a line
    // that the player should not cross.
    return isStanding(part) && !dynamic_cast<const Sprite*>(part->graphic);
}

// Where one gets into the lake that is drawn there
const Collider* shallowsOf(Vec2 spot) {
    for (const Collider* one : contacts().shown())
        if (one->object().component<Lake>() && one->area().overlaps({spot, {}, 0.01f}))
            return one->object().parent()->component<Collider>();
    return nullptr;
}

// What the player goes for
struct Goal {
    Cell cell;
    const Collider* met = nullptr;  // who or what is there
    bool stepsOn = false;           // that, and not just near to it
    std::vector<Rect> rooms = HouseShell::shelters();
    int roofs = 0;                 // of these, over where the player stays or goes to
    std::optional<float> fence{};  // that the player stays before or behind
    bool isGround = false;         // and nothing else, whatever happens there
};

bool isSomebodyAt(Cell cell) {
    constexpr float apart = 0.7f;
    return std::ranges::any_of(contacts().shown(), [cell](const Collider* one) {
        const auto* walker = one->object().component<Walker>();
        if (!walker || isPlayer(one->object())) return false;
        // Somebody on the way counts where they are going and not where they are now, so the
        // player doesn't take a place that is about to be filled.
        const Vec2 place = walker->goal() ? walker->goal()->middle() : one->object().worldPosition();
        // The larger of the two distances counts: somebody 0.6 to the right and 0.6 above still
        // takes the cell.
        return std::max(std::abs(place.x - cell.middle().x), std::abs(place.y - cell.middle().y)) < apart;
    });
}

// Something else than what the player wants to meet begins there, or somebody may want to sit or lie.
bool opens(Cell cell, const Collider* met) {
    return std::ranges::any_of(contacts().shown(), [&](const Collider* one) {
        const auto* furniture = one->object().component<GridControll>();
        // A seat counts even if it belongs to what the player wants to meet; only the zone of that
        // one is excepted.
        return (furniture && furniture->isSeat(cell)) ||
               (one != met && isZone(*one) && one->area().overlaps({cell.middle(), {}, 0.4f}));
    });
}

// Of the cells that a way leads to, the nearest: in the same room, and rather beside than before it, and before than
// behind it.
Cell nearestTo(const Goal& goal) {
    const Cell here = hub().Player_isMe->walker->cell();
    const WaysFrom ways(here, playerWays);
    // With stepsOn set, met must not be null.
    const auto isOn = [&](Cell cell) { return goal.stepsOn && goal.met->area().overlaps({cell.middle(), {}, 0.4f}); };
    const auto suits = [&](Cell cell) {
        // Tapped ground is taken at its word: that cell suits even if a zone begins there, but not
        // if somebody is on it.
        const bool isMeant = goal.isGround && cell == goal.cell;
        return isOn(cell) || (!isSomebodyAt(cell) && (isMeant || !opens(cell, goal.met)));
    };
    const auto rank = [&](Cell cell) {
        const int right = cell.x - goal.cell.x, up = cell.y - goal.cell.y;
        const bool isBeyond = goal.fence && (cell.middle().y > *goal.fence) != (here.middle().y > *goal.fence);
        // The parts are compared in this order, and less is better. Around a goal at (5, 5), the
        // cells (4, 5), (5, 4) and (5, 6) are equally far, so (4, 5) beside it wins, then (5, 4)
        // before it. The length of the way decides only between cells that are still equal, such
        // as those to the left and right.
        return std::tuple(!isOn(cell), isBeyond || roofsOver(cell.middle(), goal.rooms) != goal.roofs,
                          right * right + up * up,
                          up == 0  ? 0
                          : up < 0 ? 1
                                   : 2,
                          ways.lengthTo(cell));
    };
    Cell nearest = here;
    // Worse than the rank of a cell on the wrong side or in another room, so even such a cell is
    // taken if there is no better one. If none suits, the player stays here.
    auto least = std::tuple(true, true, INT_MAX, 0, SIZE_MAX);
    for (const Cell cell : ways.cells())
        if (const auto own = rank(cell); own < least && suits(cell)) {
            nearest = cell;
            least = own;
        }
    return nearest;
}

}  // namespace

// Without anything to meet, every zone counts, and seats as always.
bool isTaken(Cell cell) { return isSomebodyAt(cell) || opens(cell, nullptr); }

bool isPlayerAt(Vec2 spot) {
    // Scenery that doesn't answer is left out and can't cover the player here, while anything else
    // that answers can.
    const auto seen = seenAt(layer("world"), spot, [](const WorldPart& part) {
        const Object* one = &part.graphic->object();
        return upFrom(one, isPlayer) || (upFrom(one, isAnswer) && !upFrom(one, isBird));
    });
    return upFrom(pictureOf(seen), isPlayer);
}

Tapped::Tapped(Vec2 spot) : spot(spot), foot(HouseShell::floorBelow(spot)), seen(pictureAround(spot)) {
    // The foot of a standing picture replaces the floor below the spot: a tap at (4, 7) on
    // something with its feet at 2 leads to (4, 2).
    if (isStanding(seen)) foot = {spot.x, seen->feet};
}

const Object* Tapped::thing() const { return pictureOf(seen); }

const Tappable* Tapped::answers() const {
    // The nearest owner decides. A find without a handler ends the search with null, as
    // standpoint() leads onto it and no way in behind it should answer instead.
    if (const Object* owner = upFrom(thing(), [](const Object& one) { return isTapped(one) || isFind(one); }))
        return isTapped(*owner) ? owner->component<Tappable>() : nullptr;
    for (const Collider* one : contacts().shown()) {
        const Object& ground = one->object();
        const auto holds = [one](Vec2 place) { return one->area().overlaps({place, {}, 0.1f}); };
        if (!ground.component<WayIn>() || ground.component<Sprite>() || !holds(spot)) continue;
        const auto isItsFigure = [&](const Object& one) {
            return one.component<SortGroup>() && &one == ground.parent();
        };
        // A standing picture whose foot is outside the zone only happens to cover it, so the zone
        // is passed over, unless the picture belongs to the figure that the zone hangs on.
        if (isStanding(seen) && !holds(foot) && !upFrom(thing(), isItsFigure)) continue;
        // A way in that belongs to a backdrop answers only where nothing is seen in front of it.
        if (!seen || !seen->inFront || !upFrom(&ground, isBackdrop)) return ground.component<Tappable>();
    }
    return nullptr;
}

Cell Tapped::standpoint() const {
    if (const Object* find = upFrom(thing(), isFind)) {
        const auto& ground = find->get<Collider>();
        return nearestTo({.cell = Cell::at(ground.area().middle), .met = &ground, .stepsOn = true});
    }
    if (const auto* somebody = owner<Walker>()) return placeBeside(*somebody);
    const Cell cell = Cell::at(foot);
    const Collider* water = shallowsOf(foot);
    const auto* house = owner<HouseShell>();  // whose wall it is: the player stays on this side of it
    const std::vector<Rect> rooms = house ? house->inside() : HouseShell::shelters();
    // One steps into the water only if the tapped cell itself can't be walked on. For the wall of
    // a house, the roofs over the player are counted instead of those over the foot, so whoever is
    // inside stays inside.
    return nearestTo({.cell = cell,
                      .met = water,
                      .stepsOn = water && !isFree(cell, playerWays),
                      .rooms = rooms,
                      .roofs = roofsOver(house ? hub().Player_isMe->object().worldPosition() : foot, rooms),
                      .fence = isFence(seen) ? std::optional(foot.y) : std::nullopt,
                      .isGround = !isStanding(seen)});
}

Cell placeBeside(const Walker& somebody) {
    const Cell place = somebody.goal().value_or(Cell::at(somebody.object().worldPosition()));
    // Since stepsOn stays false and the cell of somebody else never suits, the player ends up next
    // to them and under as many roofs.
    return nearestTo({.cell = place,
                      .met = somebody.object().component<Collider>(),
                      .roofs = roofsOver(place.middle(), HouseShell::shelters())});
}
