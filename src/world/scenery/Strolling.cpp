#include "world/scenery/Strolling.h"

#include <algorithm>
#include <ranges>

#include "engine/base/Random.h"
#include "engine/world/Contacts.h"
#include "figures/PersonFigure.h"
#include "home/RoomControll.h"
#include "hub/ControllCenter.h"
#include "world/scenery/InSight.h"
#include "world/travel/MapManager.h"

namespace {

// Whoever is there lies on somebody's feet, hides them or is hidden.
bool isBySomebody(Cell cell) {
    constexpr Vec2 near{0.7f, 1.5f};
    return std::ranges::any_of(contacts().shown(), [cell](const Collider* one) {
        const Vec2 apart = one->object().worldPosition() - cell.middle();
        return std::abs(apart.x) < near.x && std::abs(apart.y) < near.y && one->object().component<PersonFigure>();
    });
}

// Where people sit, lie and stand at home, or right before that
bool isByASeat(Cell cell) {
    const RoomControll* room = hub().MM->NowRoom_.get();
    return room && room->object().shown() && (room->isSeat(cell) || room->isSeat({cell.x, cell.y + 1}));
}

}  // namespace

bool isRestingPlace(Cell cell) {
    return isFree(cell, animalWays) && !isByASeat(cell) && !isBySomebody(cell) && !InSight(cell).hidesMuch(cell);
}

Path strollFrom(Cell from, Cell middle, int reach) {
    constexpr int tries = 40;  // most targets are no free ground
    const auto near = [reach](int at) { return dice().between(at - reach, at + reach + 1); };
    Path way{from};
    for (int tried = 0; tried < tries; ++tried) {
        const Cell target{near(middle.x), near(middle.y)};
        if (!isRestingPlace(target)) continue;
        Path next = findPath(from, target, animalWays);
        if (next.empty()) continue;
        way = std::move(next);
        if (std::ranges::none_of(way | std::views::drop(1), isBySomebody)) break;
    }
    return way;
}
