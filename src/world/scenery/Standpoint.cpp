#include "world/scenery/Standpoint.h"

#include <algorithm>
#include <functional>

#include "creatures/monsters/Hittable.h"
#include "engine/world/Contacts.h"
#include "engine/world/Sprite.h"
#include "engine/world/TileMap.h"
#include "figures/PetFigure.h"
#include "home/GridControll.h"
#include "hub/ControllCenter.h"
#include "npc/EmtyNPC.h"
#include "world/player/isPlayerState.h"
#include "world/scenery/Company.h"
#include "world/scenery/HouseShell.h"
#include "world/scenery/InSight.h"
#include "world/scenery/Lake.h"

namespace {

using Thing = Lookout::Thing;

Vec2 whereFrom() { return hub().Player_isMe->object().worldPosition(); }
WaysFrom waysOfPlayer() { return {hub().Player_isMe->walker->cell(), playerWays}; }

bool meetsAny(Cell cell, const std::function<bool(const Collider&)>& wanted) {
    return std::ranges::any_of(contacts().shown(), [&](const Collider* one) {
        return one->trigger && one->touchable && one->area().overlaps({cell.middle(), {}, 0.4f}) && wanted(*one);
    });
}

// Something lies there to be picked up, or happens to whoever comes.
bool isAwaited(Cell cell, Layers layers, const Collider* butFor = nullptr) {
    return meetsAny(cell, [=](const Collider& one) { return &one != butFor && layers.has(one.object().layer); });
}

// Whoever taps the ground beside somebody doesn't want to walk into them. Before a counter one does.
bool isTouching(Cell cell) {
    return meetsAny(cell,
                    [](const Collider& one) { return one.object().component<EmtyNPC>() && one.offset == Vec2{}; });
}

Company::Trouble troubleWithTownspeople(Cell cell) {
    return Company(nullptr, [](const Object& one) { return one.component<EmtyNPC>() != nullptr; }).troubleAt(cell);
}

// Two people take up more than a cell. In a bed one lies, or stands beside it.
bool isTaken(Cell cell) {
    return troubleWithTownspeople(cell) == Company::OnTheirPlace ||
           std::ranges::any_of(contacts().shown(), [cell](const Collider* one) {
               return one->object().component<GridControll>() && one->area().overlaps({cell.middle(), {}, 0.1f});
           });
}

// A room on a roof lies within those of the house below.
int roomsAround(Vec2 spot) {
    return static_cast<int>(
        std::ranges::count_if(HouseShell::shelters(), [spot](const Rect& room) { return room.contains(spot); }));
}

// The front wall, too
bool isHouse(const Thing& thing) {
    const Object* house = thing.graphic->object().parent();
    return house && house->component<HouseShell>();
}

// Or a hedge: its rows have walls beside them, those of trees don't.
bool isFence(const Thing* thing) {
    const Object* row = thing && !std::isinf(thing->feet) ? &thing->graphic->object() : nullptr;
    return row && row->component<TileMap>() && row->parent()->find("wall");
}

// What lies about to be picked up or tended is meant wherever it is seen, also where that is over the next cell. What
// reaches into the next cells is met from there, and so are pets. But whoever taps a monster walks up to it, and so
// aims at it.
std::optional<Cell> findAt(Vec2 spot, const InSight& sight) {
    for (const Object* one = sight.seenAt(spot); one && !one->component<Hittable>(); one = one->parent())
        if (const auto* ground = one->component<Collider>()) {
            if (one->component<PetFigure>()) return placeBeside(*ground);
            if (ground->trigger && ground->touchable && one->layer == Layer::Default)
                return ground->size.x > 1 ? placeBeside(*ground) : Cell::at(ground->area().middle);
        }
    return {};
}

// In the water, for a tap on a lake or on what drifts there
std::optional<Cell> shallowsFor(Vec2 spot, const Thing* front) {
    for (const Collider* lake : contacts().shown()) {
        const auto isOnIt = [lake](Vec2 place) { return lake->area().overlaps({place, {}, 0.01f}); };
        if (!lake->object().component<Lake>() || !isOnIt(spot)) continue;
        if (front && !isOnIt(front->graphic->object().worldPosition())) continue;
        const Area shallows = lake->object().parent()->get<Collider>().area();
        std::optional<Cell> nearest;
        const Cell low = Cell::at(shallows.middle - shallows.half), high = Cell::at(shallows.middle + shallows.half);
        for (int y = low.y; y <= high.y; ++y)
            for (int x = low.x; x <= high.x; ++x) {
                const Cell cell{x, y};
                const bool nearer = !nearest || (cell.middle() - spot).length() < (nearest->middle() - spot).length();
                if (nearer && shallows.overlaps({cell.middle(), {}, 0.4f}) && isFree(cell, playerWays)) nearest = cell;
            }
        return nearest;
    }
    return {};
}

// What a tap is for
struct Wish {
    Vec2 foot;                     // of the thing, or the tap itself
    const Thing* thing = nullptr;  // that stands there, if one does
    bool isMeant = false;          // and not just the nearest place to it
    int rooms = 0;                 // around it

    Cell cell() const { return Cell::at(foot); }
    bool isForGround() const { return isMeant && !thing; }
    bool isFor(Cell ground) const { return isForGround() && ground == cell(); }  // however long the way there
};

// What is drawn of it, in cells
Vec2 sizeOf(const Thing& thing) {
    const Object& one = thing.graphic->object();
    auto* sprite = one.component<Sprite>();
    const auto ink = sprite ? sprite->ink() : std::nullopt;
    return ink ? Vec2{ink->size.x * std::abs(one.scale().x), ink->size.y * one.scale().y} : Vec2{};
}
bool towers(const Thing& thing) { return sizeOf(thing).y > 2; }  // over people
bool isPost(const Thing& thing) { return towers(thing) && sizeOf(thing).x < 1.05f; }

// What stands there and is meant. One can't help tapping a lamp post when one wants to go to the ground behind it.
const Thing* thingAt(Vec2 tapped, const Thing* front) {
    if (!front || std::isinf(front->feet)) return nullptr;
    const bool isInTheWay = isPost(*front) && isFree(Cell::at(tapped), playerWays) && roomsAround(tapped) == 0;
    return isInTheWay ? nullptr : front;
}

// Whoever taps a roof or a tree's crown means the house or the tree, and not the ground behind it. And one looks at a
// picture from the floor below it.
Vec2 meantBy(Vec2 tapped, const InSight& sight) {
    constexpr float high = 0.6f;
    const auto* thing = thingAt(tapped, sight.sceneryAt(tapped));
    if (!thing) return HouseShell::floorBelow(tapped);
    return tapped.y > thing->feet + high ? Vec2{tapped.x, thing->feet} : tapped;
}

// A part of it may look over the wall of a room.
int roomsAroundThing(const Thing& thing, Vec2 foot) {
    const Object& one = thing.graphic->object();
    return roomsAround(one.component<Sprite>() ? Vec2{one.worldPosition().x, foot.y} : foot);
}

Wish wishOf(Vec2 tapped, const InSight& sight) {
    constexpr Vec2 walls[]{{0, 1}, {0.4f, 0}, {-0.4f, 0}};  // to what lies inside, from the front and both sides
    const auto* thing = thingAt(tapped, sight.whatStaysAt(tapped));
    const Vec2 foot = meantBy(tapped, sight);
    const int here = roomsAround(whereFrom());
    const auto isOurs = [&](Vec2 wall) { return roomsAround(foot + wall) >= here; };
    const bool isWall =
        thing ? isHouse(*thing) : !isFree(Cell::at(foot), playerWays) && std::ranges::any_of(walls, isOurs);
    return {.foot = foot,
            .thing = thing,
            .isMeant = thing || Cell::at(foot) == Cell::at(tapped),
            .rooms = std::max(thing ? roomsAroundThing(*thing, foot) : roomsAround(Cell::at(foot).middle()),
                              isWall ? here : 0)};
}

constexpr float outOfTheQuestion = 20;

// How little one wants to stand behind it, or on the other side of a fence. In its gate one is inside.
float costOfSide(const Wish& wish, float goal) {
    constexpr float deep = 0.75f;
    const float covered = wish.thing && towers(*wish.thing) ? 4 : 2.2f;
    if (!wish.thing && isFree(wish.cell(), playerWays)) return 0;
    const float feet = wish.thing ? wish.thing->feet : wish.foot.y;
    const auto side = [&](float y) { return (y > feet + deep) - (y < feet - deep); };
    if (!isFence(wish.thing)) return side(goal) > 0 ? covered : 0;
    const int here = side(whereFrom().y);
    return side(goal) * (here ? here : 1) < 0 ? outOfTheQuestion : 0;
}

// Of what is tapped, or of somebody. But one does stand before whoever serves.
float costOfHiding(Cell goal, const Wish& wish) {
    constexpr float inTheWay = 1.5f;
    const Cell own = wish.cell();
    if (goal == own && isAwaited(own, {Layer::Door, Layer::NPC})) return 0;
    const bool isBefore =
        wish.thing && !towers(*wish.thing) && goal.x == own.x && (goal.y == own.y || goal.y == own.y - 1);
    return isBefore || troubleWithTownspeople(goal) == Company::Before ? inTheWay : 0;
}

// What speaks against a cell, in steps that the player would rather go
float costOf(Cell goal, const Wish& wish) {
    constexpr float near = 2.5f;  // farther off, one seems to stand elsewhere
    const float distance = (goal.middle() - wish.cell().middle()).length(),
                away = distance + std::max(distance - near, 0.f);
    if (isFree(wish.cell(), playerWays) && HouseShell::isStairs(wish.cell().middle())) {
        const bool isOtherEnd = std::abs(goal.middle().x - wish.foot.x) < 2 &&
                                (goal.middle().y - wish.foot.y) * (whereFrom().y - wish.foot.y) < 0;
        return away + (isOtherEnd ? 0 : outOfTheQuestion);
    }
    return away + costOfHiding(goal, wish) + costOfSide(wish, goal.middle().y) +
           (roomsAround(goal.middle()) == wish.rooms ? 0 : outOfTheQuestion);
}

// By an inner wall, or by a fence, at which the thing itself may stand
bool isWalledOff(Cell goal, const Wish& wish, const InSight& sight) {
    if (isFence(wish.thing)) return false;
    const Vec2 way = wish.cell().middle() - goal.middle();
    const int cells = static_cast<int>(std::round(way.length()));
    for (int i = 1; i <= cells; ++i) {
        const Cell between = Cell::at(goal.middle() + way * (static_cast<float>(i) / cells));
        const auto* thing = sight.whatStandsOn(between);
        const bool isLast = between == wish.cell();
        if (isFence(thing) && (!isLast || (goal.middle().y < thing->feet && wish.foot.y > thing->feet))) return true;
        if (!isLast && HouseShell::isInnerWall(between.middle())) return true;
    }
    return false;
}

// Whoever taps the ground beside something means just that, but not to get lost behind it.
float costOfSight(Cell goal, const Wish& wish, const InSight& sight) {
    constexpr float perBody = 6, perFace = 4, headOnly = 5, throughWall = 5, lost = 0.2f;
    if (sight.isHidden(goal)) return INFINITY;
    const float hidden = sight.hiddenShare(goal), face = sight.hiddenFace(goal);
    if (wish.isFor(goal) && std::max(hidden, face) < lost) return 0;
    return hidden * perBody + face * perFace + (sight.showsHeadOnly(goal) ? headOnly : 0) +
           (isWalledOff(goal, wish, sight) ? throughWall : 0);
}

// Not on the stairs, or where a door, a counter, somebody or water waits, unless that is meant
bool isOpen(Cell goal, const Wish& wish) {
    if (isTaken(goal) || HouseShell::isStairs(goal.middle())) return false;
    return (wish.isMeant && goal == wish.cell() && !isTouching(goal)) ||
           !isAwaited(goal, {Layer::Door, Layer::NPC, Layer::Default});
}

std::vector<std::pair<float, Cell>> cellsFor(const Wish& wish, const WaysFrom& ways) {
    constexpr std::size_t most = 32;
    const Cell own = wish.cell();
    std::vector<std::pair<float, Cell>> cells;
    for (int y = own.y - InSight::farthest; y <= own.y + InSight::farthest; ++y)
        for (int x = own.x - InSight::farthest; x <= own.x + InSight::farthest; ++x)
            if (const Cell goal{x, y}; ways.lengthTo(goal) && isOpen(goal, wish))
                if (const float cost = costOf(goal, wish); cost < outOfTheQuestion) cells.emplace_back(cost, goal);
    std::ranges::sort(cells, {}, &std::pair<float, Cell>::first);
    if (cells.size() > most) cells.resize(most);
    return cells;
}

constexpr float perStep = 0.2f;

// As far as a way leads. For what can't be reached one doesn't leave the house, unless it is much nearer from outside,
// or a fence or hedge of the garden.
Cell nearestTo(const Wish& wish, const WaysFrom& ways) {
    const float otherRoom = isFence(wish.thing) ? outOfTheQuestion : 3;
    Cell best = Cell::at(whereFrom());
    float least = INFINITY;
    for (const Cell cell : ways.cells()) {
        float away = (cell.middle() - wish.cell().middle()).length();
        if (away >= least) continue;
        away += static_cast<float>(ways.lengthTo(cell)) * perStep;
        if (roomsAround(cell.middle()) != wish.rooms) away += otherRoom;
        if (away >= least || !isOpen(cell, wish)) continue;
        best = cell;
        least = away;
    }
    return best;
}

std::optional<Cell> placeFor(const Wish& wish, const InSight& sight, const WaysFrom& ways) {
    std::optional<Cell> best;
    constexpr float idle = 1.5f;
    float least = INFINITY;
    for (const auto& [cost, goal] : cellsFor(wish, ways)) {
        const std::size_t way = ways.lengthTo(goal);
        const bool isIdle = way == 1 && wish.isForGround();  // whoever taps the ground wants to go somewhere
        const float withWay = cost + (wish.isFor(goal) ? 0 : isIdle ? idle : static_cast<float>(way) * perStep);
        if (withWay >= least) continue;
        const float all = withWay + costOfSight(goal, wish, sight);
        if (all >= least) continue;
        best = goal;
        least = all;
    }
    return best;
}

}  // namespace

Cell standpointFor(Vec2 tapped) { return standpointFor(tapped, InSight(tapped)); }

// As near as can be, where no way leads there
Cell standpointFor(Vec2 tapped, const InSight& sight) {
    const WaysFrom ways = waysOfPlayer();
    if (const auto find = findAt(tapped, sight); find && ways.lengthTo(*find)) return *find;
    if (sight.isPlayerAt(tapped)) return Cell::at(whereFrom());
    if (const Cell cell = Cell::at(tapped); isFree(cell, playerWays) && isAwaited(cell, Layer::Default)) return cell;

    const Wish wish = wishOf(tapped, sight);
    if (!isFree(wish.cell(), playerWays) || isTaken(wish.cell()))
        if (const auto shallows = shallowsFor(wish.foot, wish.thing); shallows && ways.lengthTo(*shallows))
            return *shallows;
    if (const auto place = placeFor(wish, sight, ways)) return *place;

    const Vec2 near = nearestTo(wish, ways).middle();
    return placeFor({.foot = near, .rooms = roomsAround(near)}, InSight(near), ways).value_or(wish.cell());
}

Cell placeBeside(const Collider& body) {
    struct Side {
        Vec2 step;
        std::size_t detour;  // that is worth while to get to another one
    };
    static constexpr Side sides[]{{{-1.2f, 0}, 0}, {{1.2f, 0}, 0}, {{-1.2f, -1}, 2}, {{1.2f, -1}, 2}, {{-1.2f, 1}, 3},
                                  {{1.2f, 1}, 3},  {{0, -2}, 4},   {{-2.2f, 0}, 5},  {{2.2f, 0}, 5},  {{0, 2}, 8}};
    constexpr std::size_t atHand = 5, crowded = 20, outOfPlace = 60;
    const Object& part = body.object();
    const Object& one = Company::isAnybody(*part.parent()) ? *part.parent() : part;
    const Vec2 place = Company::placeOf(one);
    const Cell own = Cell::at(place);
    const InSight around(own, 2);
    const Company others(&one, Company::isSomebodyElse);
    const WaysFrom ways = waysOfPlayer();
    Cell nearest = own;
    std::size_t shortest = SIZE_MAX;
    for (const auto& [step, detour] : sides) {
        const Cell side = Cell::at(Vec2{place.x, own.middle().y} + step);
        const std::size_t way = ways.lengthTo(side);
        const auto unseen = static_cast<std::size_t>(crowded * around.hiddenShare(side));
        std::size_t length = way + detour + crowded * others.troubleAt(side) + unseen;
        if (around.showsHeadOnly(side)) length += crowded;
        if (isTaken(side) || isAwaited(side, {Layer::NPC, Layer::Door}, &body) || around.isHidden(side))
            length += outOfPlace;
        if (way == 1 && length <= atHand) return side;
        if (way == 0 || length >= shortest) continue;
        nearest = side;
        shortest = length;
    }
    return nearest;
}
