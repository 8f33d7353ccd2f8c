#include "world/scenery/InSight.h"

#include <algorithm>

#include "engine/scene/Animator.h"
#include "engine/ui/Canvas.h"
#include "engine/world/Contacts.h"
#include "engine/world/Lookout.h"
#include "hub/ControllCenter.h"
#include "npc/EmtyNPC.h"
#include "world/player/isPlayerState.h"
#include "world/scenery/HouseShell.h"

namespace {

// The player and all animals come and go; townspeople stay where they are.
bool stays(const Object& thing) {
    for (const Object* one = &thing; one; one = one->parent())
        if (one->component<Animator>()) return one->component<EmtyNPC>();
    return true;
}

// The part of the world around somebody who stands there
Lookout lookAt(Cell cell, float reach = 0) {
    constexpr Vec2 body{1, 2};
    return {layer("world"), {cell.middle() + Vec2{0, body.y / 2}, body + Vec2{reach, reach} * 2}, stays};
}

float hiddenShare(Cell cell, const Lookout& sight) {
    constexpr int columns = 4, rows = 9;
    constexpr float apart = 0.2f;
    constexpr Vec2 foot{-0.3f, 0.1f};
    int hidden = 0;
    for (int i = 0; i < columns * rows; ++i)
        hidden += sight.isCovered(cell.middle() + foot + Vec2(i % columns, i / columns) * apart, cell.middle().y);
    return static_cast<float>(hidden) / (columns * rows);
}
bool isHidden(Cell cell, const Lookout& sight) { return hiddenShare(cell, sight) > 0.4f; }

// Something lies there to be picked up, or happens to whoever comes.
bool isAwaited(Cell cell, Layers layers) {
    return std::ranges::any_of(contacts().shown(), [&](const Collider* one) {
        return one->trigger && one->touchable && layers.has(one->object().layer) &&
               one->area().overlaps({cell.middle(), {}, 0.4f});
    });
}

// The one in which the player is, if that spot belongs to it or to its front wall
std::optional<Rect> roomAround(Cell player, Vec2 spot) {
    constexpr Vec2 frontWall{0, 1};
    for (const Rect& room : HouseShell::shelters())
        if (room.contains(player.middle()) && Rect{room.middle - frontWall / 2, room.size + frontWall}.contains(spot))
            return room;
    return {};
}

}  // namespace

float hiddenShare(Cell cell) { return hiddenShare(cell, lookAt(cell)); }
bool isHidden(Cell cell) { return isHidden(cell, lookAt(cell)); }

Cell standpointFor(Vec2 tapped) {
    const Cell cell = Cell::at(tapped), player = hub().Player_isMe->walker->cell();
    const bool free = isFree(cell, playerWays);
    if (free && (isAwaited(cell, Layer::Default) || !isHidden(cell))) return cell;

    // Not to where a door, a counter or somebody waits, and not out of the room for what stands in it
    constexpr int farthest = 5;
    constexpr float detourToFront = 1.5f, detourForPlayer = 0.01f;
    const Lookout sight = lookAt(cell, farthest);
    const auto* thing = sight.at(tapped);
    const auto room = roomAround(player, tapped);
    std::vector<std::pair<float, Cell>> around;
    for (int y = cell.y - farthest; y <= cell.y + farthest; ++y)
        for (int x = cell.x - farthest; x <= cell.x + farthest; ++x) {
            const Cell goal{x, y};
            if (!isFree(goal, playerWays) || (room && !room->contains(goal.middle()))) continue;
            const float away = (goal.middle() - cell.middle()).length(),
                        behind = thing && thing->feet < y - 1 ? detourToFront : 0,
                        way = (goal.middle() - player.middle()).length() * detourForPlayer;
            around.emplace_back(away + behind + way, goal);
        }
    std::ranges::sort(around, {}, &std::pair<float, Cell>::first);
    constexpr std::size_t tries = 16;
    for (const auto& [cost, goal] : around | std::views::take(tries))
        if (!isAwaited(goal, {Layer::Door, Layer::NPC}) && !isHidden(goal, sight) &&
            !findPath(player, goal, playerWays).empty())
            return goal;
    return cell;
}
