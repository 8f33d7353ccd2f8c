#include "world/scenery/InSight.h"

#include <algorithm>

#include "creatures/monsters/Hittable.h"
#include "engine/scene/Animator.h"
#include "engine/ui/Canvas.h"
#include "engine/world/Contacts.h"
#include "hub/ControllCenter.h"
#include "npc/EmtyNPC.h"
#include "world/player/isBird_Action.h"
#include "world/player/isPlayerState.h"
#include "world/scenery/HouseShell.h"
#include "world/scenery/Lake.h"

namespace {

constexpr int farthest = 5;  // from what is tapped to where the player stands
constexpr float chin = 0.8f, hat = 1.8f;
constexpr float slightly = 0.12f;  // hidden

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

// Two people take up more than a cell.
bool isTaken(Cell cell) {
    return std::ranges::any_of(contacts().shown(), [cell](const Collider* one) {
        const Vec2 apart = one->object().worldPosition() - cell.middle();
        return one->object().component<EmtyNPC>() && std::max(std::abs(apart.x), std::abs(apart.y)) < 0.7f;
    });
}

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

// Less tall and wide than the player, who would hide it
bool InSight::isSmall(const Lookout::Thing& thing, Vec2 spot) const {
    constexpr float wide = 0.8f, tall = 1.4f;
    const Vec2 around[]{{spot.x - wide, spot.y}, {spot.x + wide, spot.y}, {spot.x, thing.feet + tall}};
    return std::ranges::none_of(around, [&](Vec2 one) { return sight.at(one, stays) == &thing; });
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

InSight::Aim InSight::aimAt(Vec2 tapped) const {
    const auto* front = sight.at(tapped, stays);
    const bool stands = front && !std::isinf(front->feet);
    const bool isSmallThing = stands && isSmall(*front, tapped);
    return {.tapped = tapped, .foot = meantBy(tapped), .front = front, .stands = stands, .isSmall = isSmallThing};
}

bool InSight::Aim::isHiddenBy(Cell goal) const {
    return isSmall && std::abs(goal.x - tapped.x) < 0.7f && goal.y < front->feet + 0.5f && goal.y + hat > tapped.y;
}

bool InSight::suits(Cell cell, const Aim& aim) const {
    if (!isFree(cell, playerWays) || isTaken(cell)) return false;
    if (aim.stands) return hiddenShare(cell) < slightly && !aim.isHiddenBy(cell);
    return !isHidden(cell) && (aim.foot == aim.tapped || !showsHeadOnly(cell));
}

// Near the thing and seen beside it. Not behind it, and not on the other side of a wall.
std::vector<Cell> InSight::cellsAround(const Aim& aim) const {
    constexpr float toFront = 1.5f, toGarden = 2.5f, toPlayer = 0.01f, toSeeIt = 1, toBeSeen = 6;
    constexpr Vec2 frontWall{0, 1};
    constexpr std::size_t most = 16;
    const Cell cell = Cell::at(aim.foot), player = hub().Player_isMe->walker->cell();
    const bool isWall = aim.stands ? isHouse(*aim.front) : isIndoors(aim.foot + frontWall);
    const bool indoors = isIndoors(aim.foot) || (isWall && isIndoors(player.middle()));
    std::vector<std::pair<float, Cell>> around;
    for (int y = cell.y - farthest; y <= cell.y + farthest; ++y)
        for (int x = cell.x - farthest; x <= cell.x + farthest; ++x) {
            const Cell goal{x, y};
            if (!isFree(goal, playerWays) || (indoors && !isIndoors(goal.middle()))) continue;
            const float away = (goal.middle() - cell.middle()).length(),
                        behind = aim.front && aim.front->feet < y - 1 ? toFront : 0,
                        through = !indoors && isIndoors(goal.middle()) ? toGarden : 0,
                        way = (goal.middle() - player.middle()).length() * toPlayer;
            around.emplace_back(away + behind + through + way, goal);
        }
    const auto byCost = &std::pair<float, Cell>::first;
    std::ranges::sort(around, {}, byCost);
    if (around.size() > most) around.resize(most);
    for (auto& [cost, goal] : around) cost += hiddenShare(goal) * toBeSeen + (aim.isHiddenBy(goal) ? toSeeIt : 0);
    std::ranges::sort(around, {}, byCost);
    std::vector<Cell> cells;
    for (const auto& [cost, goal] : around) cells.push_back(goal);
    return cells;
}

Cell InSight::standpointFor(Vec2 tapped) const {
    const Cell player = hub().Player_isMe->walker->cell();
    const auto isReached = [player](std::optional<Cell> goal) {
        return goal && !findPath(player, *goal, playerWays).empty();
    };
    if (const auto find = findAt(tapped); isReached(find)) return *find;
    if (const Cell cell = Cell::at(tapped); isFree(cell, playerWays) && isAwaited(cell, Layer::Default)) return cell;

    const Aim aim = aimAt(tapped);
    const Cell cell = Cell::at(aim.foot);
    if (suits(cell, aim) && isReached(cell)) return cell;
    const bool free = isFree(cell, playerWays) && !isTaken(cell);
    if (const auto shallows = shallowsFor(aim.foot, aim.front); !free && isReached(shallows)) return *shallows;

    // Not to where a door, a counter, somebody or water waits
    std::optional<Cell> makeshift;
    for (const Cell goal : cellsAround(aim)) {
        if (isTaken(goal) || isAwaited(goal, {Layer::Door, Layer::NPC, Layer::Default})) continue;
        if (isHidden(goal) || !isReached(goal)) continue;
        if (!showsHeadOnly(goal)) return goal;
        if (!makeshift) makeshift = goal;
    }
    return makeshift.value_or(cell);
}
