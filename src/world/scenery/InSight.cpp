#include "world/scenery/InSight.h"

#include <algorithm>

#include "engine/drawing/Backdrop.h"
#include "engine/drawing/DrawnAt.h"
#include "engine/drawing/SortGroup.h"
#include "engine/scene/Animator.h"
#include "engine/ui/Canvas.h"
#include "engine/world/Contacts.h"
#include "engine/world/SpriteArea.h"
#include "hub/ControllCenter.h"
#include "world/player/isPlayerState.h"
#include "world/scenery/HouseShell.h"

namespace {

struct Thing {
    Sprite* sprite;
    Rect area;  // around its object
    float feet;

    bool isBefore(Cell cell) const { return feet < cell.middle().y; }
    bool covers(Vec2 spot) const {
        return area.contains(sprite->object().toWorld().undo(spot)) && isDrawnAt(spot, *sprite);
    }
};

// People and animals come and go; they are no things, and neither is what lies flat or behind an open room.
void collect(const Object& object, std::optional<float> feet, std::vector<Thing>& things) {
    if (!object.shown() || object.component<Animator>()) return;
    if (const auto* backdrop = object.component<Backdrop>(); backdrop && backdrop->on) return;
    if (const auto* group = object.component<SortGroup>()) {
        if (group->level != SortLevel::Standing) return;
        feet = object.worldPosition().y + group->feet;
    }
    if (auto* sprite = object.component<Sprite>()) {
        if (!feet) feet = object.worldPosition().y;
        if (const auto picture = pictures().at(sprite->shownAddress()))
            things.push_back({sprite, areaOf(*sprite, *picture), *feet});
    }
    for (auto& child : object.children()) collect(*child, feet, things);
}

std::vector<Thing> thingsInSight() {
    std::vector<Thing> things;
    collect(layer("world"), {}, things);
    return things;
}

bool isHidden(Cell cell, const std::vector<Thing>& things) {
    constexpr Vec2 body[]{{-.25f, 0},   {.25f, 0},   {-.25f, .45f}, {.25f, .45f},
                          {-.25f, .9f}, {.25f, .9f}, {-.25f, 1.3f}, {.25f, 1.3f}};
    constexpr int tooMuch = 3;
    return std::ranges::count_if(body, [&](Vec2 part) {
               return std::ranges::any_of(things, [&](const Thing& thing) {
                   return thing.isBefore(cell) && thing.covers(cell.middle() + part);
               });
           }) >= tooMuch;
}

const Thing* frontAt(Vec2 spot, const std::vector<Thing>& things) {
    const Thing* front = nullptr;
    for (const Thing& thing : things)
        if ((!front || thing.feet < front->feet) && thing.covers(spot)) front = &thing;
    return front;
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

bool isHidden(Cell cell) { return isHidden(cell, thingsInSight()); }

Cell standpointFor(Vec2 tapped) {
    const Cell cell = Cell::at(tapped), player = hub().Player_isMe->walker->cell();
    const bool free = isFree(cell, playerWays);
    if (free && isAwaited(cell, Layer::Default)) return cell;
    const auto things = thingsInSight();
    if (free && !isHidden(cell, things)) return cell;

    // Not to where a door, a counter or somebody waits, and not out of the room for what stands in it
    constexpr int farthest = 5;
    constexpr float detourToFront = 1.5f, detourForPlayer = 0.01f;
    const Thing* thing = frontAt(tapped, things);
    const auto room = roomAround(player, tapped);
    std::vector<std::pair<float, Cell>> around;
    for (int y = cell.y - farthest; y <= cell.y + farthest; ++y)
        for (int x = cell.x - farthest; x <= cell.x + farthest; ++x) {
            const Cell goal{x, y};
            if (!isFree(goal, playerWays) || (room && !room->contains(goal.middle()))) continue;
            const float away = (goal.middle() - cell.middle()).length(),
                        behind = thing && thing->isBefore({x, y - 1}) ? detourToFront : 0,
                        way = (goal.middle() - player.middle()).length() * detourForPlayer;
            around.emplace_back(away + behind + way, goal);
        }
    std::ranges::sort(around, {}, &std::pair<float, Cell>::first);
    constexpr std::size_t tries = 16;
    for (const auto& [cost, goal] : around | std::views::take(tries))
        if (!isAwaited(goal, {Layer::Door, Layer::NPC}) && !isHidden(goal, things) &&
            !findPath(player, goal, playerWays).empty())
            return goal;
    return cell;
}
