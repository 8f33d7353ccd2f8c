/*
 * Finds cells where an animal may rest and ways for it to stroll there. Both functions keep it off
 * the cells that isForOthers names and away from other company; strollOf gathers the cells in
 * reach, shuffles them and looks at a few.
 */
#include "world/scenery/Strolling.h"

#include <algorithm>
#include <array>
#include <ranges>

#include "engine/base/Random.h"
#include "home/RoomControll.h"
#include "hub/ControllCenter.h"
#include "world/scenery/Company.h"
#include "world/scenery/InSight.h"
#include "world/travel/MapManager.h"
#include "world/travel/Place.h"

namespace {

// Where people sit, lie and stand at home, or right before or behind that, and around the bowl
bool isForOthers(Cell cell) {
    // The furniture and the bowl matter only while the home is shown.
    const RoomControll* room = hub().MM->NowRoom_.get();
    if (!room || !room->object().shown()) return false;
    const Cell bowl = hub().MM->home->cell("PetFoodPos");
    // The bowl keeps its own cell and the eight around it. A seat in row 5 keeps rows 4 to 6 of
    // its column.
    return std::max(std::abs(cell.x - bowl.x), std::abs(cell.y - bowl.y)) < 2 ||
           std::ranges::any_of(std::array{-1, 0, 1}, [&](int row) { return room->isSeat({cell.x, cell.y + row}); });
}

}  // namespace

bool isRestingPlace(Cell cell, const Walker& whose) {
    return isFree(cell, animalWays) && !isForOthers(cell) && !Company(&whose.object()).isBy(cell) &&
           !InSight(cell).hidesMuch(cell);
}

Path strollOf(const Walker& animal, Cell middle, int reach) {
    constexpr int looks = 4;  // for things that would hide it: each takes a while
    const Cell from = animal.cell();
    const Company others(&animal.object()), people(&animal.object(), Company::isPerson);
    std::vector<Cell> targets = WaysFrom(from, animalWays).cells();
    // The cheap checks thin out the cells first; the costly one for sight is left to the loop.
    std::erase_if(targets, [&](Cell cell) {
        const bool isNear = std::abs(cell.x - middle.x) <= reach && std::abs(cell.y - middle.y) <= reach;
        return !isNear || isForOthers(cell) || others.isBy(cell);
    });
    dice().shuffle(targets);
    // This stays the answer when no target is left, or when each one looked at would be hidden.
    Path way{from};
    for (const Cell target : targets | std::views::take(looks)) {
        if (InSight(target).hidesMuch(target)) continue;
        way = findPath(from, target, animalWays);
        // A way past somebody is not thrown away: if no later look gives a better one, the last
        // way found is returned. The first cell doesn't count.
        if (std::ranges::none_of(way | std::views::drop(1), [&](Cell cell) { return people.isBy(cell); })) break;
    }
    return way;
}
