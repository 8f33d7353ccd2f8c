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

// What is covered of somebody on that cell, from that height up
float hiddenShare(Cell cell, const Lookout& sight, float from = 0) {
    constexpr float apart = 0.2f, side = 0.3f, height = 1.8f;
    int hidden = 0, all = 0;
    for (float y = from + apart / 2; y < height; y += apart)
        for (float x = -side; x < side + apart / 2; x += apart, ++all)
            hidden += sight.isCovered(cell.middle() + Vec2{x, y}, cell.middle().y);
    return static_cast<float>(hidden) / all;
}

// One knows people by their faces.
bool isHidden(Cell cell, const Lookout& sight) {
    constexpr float chin = 0.8f, tooMuch = 0.4f;
    return hiddenShare(cell, sight) > tooMuch || hiddenShare(cell, sight, chin) > tooMuch;
}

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
