#include "world/scenery/InSight.h"

#include <algorithm>

#include "creatures/monsters/Hittable.h"
#include "engine/scene/Animator.h"
#include "engine/ui/Canvas.h"
#include "engine/world/Contacts.h"
#include "home/GridControll.h"
#include "hub/ControllCenter.h"
#include "npc/EmtyNPC.h"
#include "world/player/isBird_Action.h"
#include "world/player/isPlayerState.h"
#include "world/scenery/HouseShell.h"
#include "world/scenery/Lake.h"

namespace {

constexpr int farthest = 5;  // from what is tapped to where the player stands
constexpr float chin = 0.8f, hat = 1.8f;

const Object* figureOf(const Object& part) {
    for (const Object* one = &part; one; one = one->parent())
        if (one->component<Animator>() || one->component<Hittable>()) return one;
    return nullptr;
}
template <class Kind>
Kind* ownerOf(const Object* part) {
    for (; part; part = part->parent())
        if (auto* owner = part->component<Kind>()) return owner;
    return nullptr;
}
bool isScenery(const Object& part) { return !figureOf(part); }
// The player, animals and monsters come and go; townspeople stay where they are.
bool stays(const Object& part) { return isScenery(part) || figureOf(part)->component<EmtyNPC>(); }
bool isOther(const Object& part) {
    const Object* figure = figureOf(part);
    return !figure || !(figure->component<isPlayerState>() || figure->component<isBird_Action>());
}

Rect aroundBody(Cell cell, float reach) {
    constexpr Vec2 body{1, 2};
    return {cell.middle() + Vec2{0, body.y / 2}, body + Vec2{reach, reach} * 2};
}

// Whoever taps a roof is led to the foot of the house.
Rect aroundTap(Vec2 spot) {
    constexpr float tallest = 9;
    Rect area = aroundBody(Cell::at(spot), farthest);
    area.middle.y -= tallest / 2;
    area.size.y += tallest;
    return area;
}

// Something lies there to be picked up, or happens to whoever comes.
bool isAwaited(Cell cell, Layers layers, const Collider* butFor = nullptr) {
    return std::ranges::any_of(contacts().shown(), [&](const Collider* one) {
        return one != butFor && one->trigger && one->touchable && layers.has(one->object().layer) &&
               one->area().overlaps({cell.middle(), {}, 0.4f});
    });
}

// Two people take up more than a cell. In a bed one lies, or stands beside it.
bool isTaken(Cell cell) {
    return std::ranges::any_of(contacts().shown(), [cell](const Collider* one) {
        if (one->object().component<GridControll>()) return one->area().overlaps({cell.middle(), {}, 0.1f});
        const Vec2 apart = one->object().worldPosition() - cell.middle();
        return one->object().component<EmtyNPC>() && std::max(std::abs(apart.x), std::abs(apart.y)) < 0.7f;
    });
}

bool isReached(Cell goal) { return !findPath(hub().Player_isMe->walker->cell(), goal, playerWays).empty(); }

// In the water, for a tap on a lake or on what drifts there
std::optional<Cell> shallowsFor(Vec2 spot, const Lookout::Thing* front) {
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

// The front wall, too
bool isHouse(const Lookout::Thing& thing) {
    const Object* house = thing.graphic->object().parent();
    return house && house->component<HouseShell>();
}

// How little one wants to stand behind it, or on the side of it on which one isn't
float costOfSide(const Lookout::Thing& thing, float goal, float player) {
    constexpr float deep = 0.6f, covered = 0.8f, farSide = 2;
    const auto side = [&](float y) { return (y > thing.feet + deep) - (y < thing.feet - deep); };
    return (side(goal) > 0 ? covered : 0) + (side(goal) * side(player) < 0 ? farSide : 0);
}

bool isIndoors(Vec2 spot) {
    return std::ranges::any_of(HouseShell::shelters(), [spot](const Rect& room) { return room.contains(spot); });
}

}  // namespace

InSight::InSight(Vec2 tapped) : sight(layer("world"), aroundTap(tapped)) {}
InSight::InSight(Cell cell, float around) : sight(layer("world"), aroundBody(cell, around)) {}

// What is covered of somebody on that cell between two heights
float InSight::hiddenShare(Cell cell, float from, float to) const {
    constexpr float apart = 0.2f, side = 0.3f;
    const Vec2 feet = cell.middle();
    int hidden = 0, all = 0;
    for (float y = from + apart / 2; y < to; y += apart)
        for (float x = -side; x < side + apart / 2; x += apart, ++all)
            if (const auto* front = sight.at(feet + Vec2{x, y}, stays); front && front->feet <= feet.y) ++hidden;
    return static_cast<float>(hidden) / all;
}

float InSight::hiddenShare(Cell cell) const { return hiddenShare(cell, 0, hat); }

// One knows people by their faces.
bool InSight::isHidden(Cell cell) const {
    constexpr float tooMuch = 0.4f;
    return hiddenShare(cell) > tooMuch || hiddenShare(cell, chin, hat) > tooMuch;
}

bool InSight::showsHeadOnly(Cell cell) const { return hiddenShare(cell, 0, chin) > 0.5f; }

bool InSight::hidesAnimal(Cell cell) const { return hiddenShare(cell) > 0.2f; }

// What is in front there, but for the player and the bird
const Object* InSight::seenAt(Vec2 spot) const {
    const auto* seen = sight.at(spot, isOther);
    return seen ? &seen->graphic->object() : nullptr;
}

EmtyNPC* InSight::personAt(Vec2 spot) const { return ownerOf<EmtyNPC>(seenAt(spot)); }
Hittable* InSight::monsterAt(Vec2 spot) const { return ownerOf<Hittable>(seenAt(spot)); }

// What lies about to be picked up or tended is meant wherever it is seen, also where that is over the next cell. What
// reaches into the next cells is met from there. But whoever taps a monster walks up to it, and so aims at it.
std::optional<Cell> InSight::findAt(Vec2 spot) const {
    for (const Object* one = seenAt(spot); one && !one->component<Hittable>(); one = one->parent())
        if (const auto* ground = one->component<Collider>();
            ground && ground->trigger && ground->touchable && one->layer == Layer::Default)
            return ground->size.x > 1 ? placeBeside(*ground) : Cell::at(ground->area().middle);
    return {};
}

// Whoever taps a roof or a tree's crown means the house or the tree, and not the ground behind it.
Vec2 InSight::meantBy(Vec2 tapped) const {
    constexpr float high = 0.6f;
    const auto* thing = sight.at(tapped, isScenery);
    return thing && tapped.y > thing->feet + high ? Vec2{tapped.x, thing->feet} : tapped;
}

Cell placeBeside(const Collider& body) {
    struct Side {
        Vec2 step;
        std::size_t detour;  // that is worth while to get to another one
    };
    static constexpr Side sides[]{{{-1.2f, 0}, 0}, {{1.2f, 0}, 0}, {{-1.2f, -1}, 2}, {{1.2f, -1}, 2},
                                  {{-1.2f, 1}, 3}, {{1.2f, 1}, 3}, {{0, -2}, 4},     {{0, 1}, 6}};
    constexpr std::size_t aside = 20;
    const Vec2 place = body.object().worldPosition();
    const Cell own = Cell::at(place), player = hub().Player_isMe->walker->cell();
    const InSight around(own, 2);
    Cell nearest = own;
    std::size_t shortest = SIZE_MAX;
    for (const auto& [step, detour] : sides) {
        const Cell side = Cell::at(Vec2{place.x, own.middle().y} + step);
        const bool taken = isAwaited(side, {Layer::NPC, Layer::Door}, &body) || around.isHidden(side);
        if (side == player && !taken) return side;
        const Path way = findPath(player, side, playerWays);
        const std::size_t length = way.size() + detour + (taken ? aside : 0);
        if (way.empty() || length >= shortest) continue;
        nearest = side;
        shortest = length;
    }
    return nearest;
}

// Less tall and wide than the player, who would hide it
bool InSight::isSmall(const Lookout::Thing& thing, Vec2 spot) const {
    constexpr float wide = 0.8f, tall = 1.4f;
    const Vec2 around[]{{spot.x - wide, spot.y}, {spot.x + wide, spot.y}, {spot.x, thing.feet + tall}};
    return std::ranges::none_of(around, [&](Vec2 one) { return sight.at(one, stays) == &thing; });
}

InSight::Wish InSight::wishOf(Vec2 tapped) const {
    constexpr Vec2 walls[]{{0, 1}, {0.4f, 0}, {-0.4f, 0}};  // to what lies inside, from the front and both sides
    const auto* front = sight.at(tapped, stays);
    const auto* thing = front && !std::isinf(front->feet) ? front : nullptr;
    const Vec2 foot = meantBy(tapped);
    const bool isWall =
        thing ? isHouse(*thing) : std::ranges::any_of(walls, [&](Vec2 wall) { return isIndoors(foot + wall); });
    return {.foot = foot,
            .thing = thing,
            .isMeant = true,
            .isSmall = thing && isSmall(*thing, tapped),
            .indoors = isIndoors(foot) || (isWall && isIndoors(hub().Player_isMe->object().worldPosition()))};
}

// By somebody who stands on it or right before it
bool InSight::Wish::isHiddenFrom(Cell goal) const {
    const Cell own = Cell::at(foot);
    return isSmall && goal.x == own.x && (goal.y == own.y || goal.y == own.y - 1);
}

// What speaks against a cell, in steps that the player would rather go
float InSight::costOf(Cell goal, const Wish& wish) const {
    constexpr float inTheWay = 1.5f, throughWalls = 10;
    const float player = hub().Player_isMe->object().worldPosition().y,
                away = (goal.middle() - Cell::at(wish.foot).middle()).length(),
                side = wish.thing ? costOfSide(*wish.thing, goal.middle().y, player) : 0,
                before = wish.isHiddenFrom(goal) ? inTheWay : 0,
                outside = isIndoors(goal.middle()) == wish.indoors ? 0 : throughWalls;
    return away + side + before + outside;
}

// Whoever taps the ground behind something means just that. But nobody gets lost there.
float InSight::costOfHiding(Cell goal, const Wish& wish) const {
    constexpr float perBody = 6, headOnly = 5;
    if (isHidden(goal)) return INFINITY;
    if (wish.isMeant && !wish.thing && goal == Cell::at(wish.foot)) return 0;
    return hiddenShare(goal) * perBody + (showsHeadOnly(goal) ? headOnly : 0);
}

// Not to where a door, a counter, somebody or water waits, unless that is meant
std::vector<std::pair<float, Cell>> InSight::cellsAround(const Wish& wish) const {
    constexpr std::size_t most = 16;
    const Cell own = Cell::at(wish.foot);
    std::vector<std::pair<float, Cell>> cells;
    for (int y = own.y - farthest; y <= own.y + farthest; ++y)
        for (int x = own.x - farthest; x <= own.x + farthest; ++x) {
            const Cell goal{x, y};
            if (!isFree(goal, playerWays) || isTaken(goal)) continue;
            if ((wish.isMeant && goal == own) || !isAwaited(goal, {Layer::Door, Layer::NPC, Layer::Default}))
                cells.emplace_back(costOf(goal, wish), goal);
        }
    std::ranges::sort(cells, {}, &std::pair<float, Cell>::first);
    if (cells.size() > most) cells.resize(most);
    return cells;
}

std::optional<Cell> InSight::placeFor(const Wish& wish) const {
    constexpr float perStep = 0.2f;
    std::optional<Cell> best;
    float least = INFINITY;
    for (const auto& [cost, goal] : cellsAround(wish)) {
        if (cost >= least) break;
        const std::size_t way = findPath(hub().Player_isMe->walker->cell(), goal, playerWays).size();
        const float all = cost + costOfHiding(goal, wish) + static_cast<float>(way) * perStep;
        if (way == 0 || all >= least) continue;
        best = goal;
        least = all;
    }
    return best;
}

// As near as can be, where no way leads there
Cell InSight::standpointFor(Vec2 tapped) const {
    if (const auto find = findAt(tapped); find && isReached(*find)) return *find;
    if (const Cell cell = Cell::at(tapped); isFree(cell, playerWays) && isAwaited(cell, Layer::Default)) return cell;

    const Wish wish = wishOf(tapped);
    const Cell own = Cell::at(wish.foot);
    if (!isFree(own, playerWays) || isTaken(own))
        if (const auto shallows = shallowsFor(wish.foot, wish.thing); shallows && isReached(*shallows))
            return *shallows;
    if (const auto place = placeFor(wish)) return *place;

    const Vec2 near = nearestOnTheWay(hub().Player_isMe->walker->cell(), own, playerWays).middle();
    return InSight(near).placeFor({.foot = near, .indoors = isIndoors(near)}).value_or(own);
}
