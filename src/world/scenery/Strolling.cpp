#include "world/scenery/Strolling.h"

#include <algorithm>
#include <ranges>

#include "engine/base/Random.h"
#include "engine/world/Contacts.h"
#include "figures/PersonFigure.h"
#include "figures/PetFigure.h"
#include "home/RoomControll.h"
#include "hub/ControllCenter.h"
#include "world/scenery/InSight.h"
#include "world/travel/MapManager.h"

namespace {

// Whoever is there lies on somebody's feet, hides them or is hidden.
template <class Figure>
bool isByAny(Cell cell, const Object* butFor = nullptr) {
    constexpr Vec2 near{0.7f, 1.5f};
    return std::ranges::any_of(contacts().shown(), [=](const Collider* one) {
        const Vec2 apart = one->object().worldPosition() - cell.middle();
        return std::abs(apart.x) < near.x && std::abs(apart.y) < near.y && &one->object() != butFor &&
               one->object().component<Figure>();
    });
}
bool isBySomebody(Cell cell) { return isByAny<PersonFigure>(cell); }

// Where people sit, lie and stand at home, or right before or behind that
bool isByASeat(Cell cell) {
    const RoomControll* room = hub().MM->NowRoom_.get();
    return room && room->object().shown() &&
           std::ranges::any_of(std::array{-1, 0, 1}, [&](int row) { return room->isSeat({cell.x, cell.y + row}); });
}

}  // namespace

bool isRestingPlace(Cell cell, const Walker& whose) {
    return isFree(cell, animalWays) && !isByASeat(cell) && !isBySomebody(cell) &&
           !isByAny<PetFigure>(cell, &whose.object()) && !InSight(cell).hidesMuch(cell);
}

Path strollOf(const Walker& animal, Cell middle, int reach) {
    constexpr int tries = 40;  // most targets are no free ground
    const auto near = [reach](int at) { return dice().between(at - reach, at + reach + 1); };
    const Cell from = animal.cell();
    Path way{from};
    for (int tried = 0; tried < tries; ++tried) {
        const Cell target{near(middle.x), near(middle.y)};
        if (!isRestingPlace(target, animal)) continue;
        Path next = findPath(from, target, animalWays);
        if (next.empty()) continue;
        way = std::move(next);
        if (std::ranges::none_of(way | std::views::drop(1), isBySomebody)) break;
    }
    return way;
}
