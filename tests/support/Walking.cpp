#include "Walking.h"

#include "Player.h"
#include "Screen.h"
#include "engine/drawing/Camera.h"
#include "engine/world/Tappable.h"
#include "hub/ControllCenter.h"
#include "world/player/isPlayerState.h"
#include "world/scenery/Standpoint.h"
#include "world/travel/MapManager.h"
#include "world/travel/Place.h"

namespace {

Vec2 whereabouts() { return hub().Player_isMe->object().worldPosition(); }

// To the cell, or to the nearest one beside it where it is taken
Path wayTo(Cell goal, float apart = 1) {
    Path shortest = findPath(Cell::at(whereabouts()), goal, playerWays);
    if (!shortest.empty()) return shortest;
    for (const Vec2 beside : {Vec2{0, -1}, {-1, 0}, {1, 0}, {0, 1}}) {
        Path way = findPath(Cell::at(whereabouts()), Cell::at(goal.middle() + beside * apart), playerWays);
        if (!way.empty() && (shortest.empty() || way.size() < shortest.size())) shortest = std::move(way);
    }
    return shortest;
}

// What the last tap of a walk is for
enum class Last { Ground, WhateverIsThere };

// The farthest cell of the way that a tap leads to, but for the one where the player stands. From right below the last
// one, the player would hide it.
std::optional<Cell> inReachOn(const Path& way, Last last) {
    for (std::size_t i = way.size(); i-- > 1;) {
        if (!whyOutOfReach(way[i].middle()).empty() || Cell{way[i].x, way[i].y + 1} == way.back()) continue;
        const Tapped tapped(way[i].middle());
        if ((last == Last::WhateverIsThere && i + 1 == way.size()) ||
            (!tapped.answers() && tapped.standpoint() == way[i]))
            return way[i];
    }
    return {};
}

// Taps as far along the way as the screen shows it; false when the player can't go on.
bool walkOn(Player& player, const Path& way, Last last = Last::WhateverIsThere) {
    std::optional<Cell> goal;
    const auto nobodyRunsOverIt = [&] { return (goal = inReachOn(way, last)) || findAll("Btn_coc").empty(); };
    if (!player.runUntil(nobodyRunsOverIt, 5) || !goal) return false;
    const Vec2 start = whereabouts();
    player.tapCalmly([&] { return camera().toPixels(goal->middle()); });
    for (Vec2 before{NAN, NAN}; before != whereabouts(); player.run(0.2)) before = whereabouts();
    return whereabouts() != start;
}

}  // namespace

std::string walkByTaps(Player& player, Vec2 goal) {
    const Ref<Place> place = hub().MM->NowPlace_;
    Path way = wayTo(Cell::at(goal));
    if (way.empty()) return "no way leads there";
    constexpr int tries = 4;  // whoever is tapped on the way may stand beside the player already, and moves on
    for (int i = 0; way.size() > 1 && !walkOn(player, way); ++i) {
        if (i == tries) return "the player does not move";
        player.run(0.5);
        way = wayTo(Cell::at(goal));
    }
    for (int taps = 0; taps < 30 && hub().MM->NowPlace_ == place; ++taps)
        if (way = wayTo(Cell::at(goal)); way.size() < 2 || !walkOn(player, way)) break;
    return {};
}

std::string tapAfterAWalk(Player& player, Vec2 spot) {
    const auto inReach = [&] { return whyOutOfReach(spot).empty(); };
    const auto nearer = [&](float apart) { return walkOn(player, wayTo(Cell::at(spot), apart), Last::Ground); };
    while (!inReach())  // a bed is more than a cell long, and the critter may be running over it
        if (!nearer(1) && !nearer(2) && !player.runUntil(inReach, 3))
            return "it can't be brought into reach: " + whyOutOfReach(spot);
    player.tapCalmly([spot] { return camera().toPixels(spot); });
    return {};
}

// Somebody may stand before its middle.
std::string tapAfterAWalk(Player& player, const Object& piece) {
    const Area outline = outlineOf(piece);
    Vec2 spot = outline.middle;
    for (const float side : {0.7f, -0.7f})
        if (Tapped(spot).answers() != piece.component<Tappable>()) spot = outline.middle + outline.half * Vec2{side, 0};
    return tapAfterAWalk(player, spot);
}
