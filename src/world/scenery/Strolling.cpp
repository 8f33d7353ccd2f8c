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

// Whoever is nearer to one of them lies on somebody's feet, hides them or is hidden.
class Company {
   public:
    explicit Company(const Object* butFor, bool onlyPeople = false) {
        for (const Collider* one : contacts().shown())
            if (const Object& who = one->object();
                &who != butFor && (who.component<PersonFigure>() || (!onlyPeople && who.component<PetFigure>())))
                places.push_back(who.worldPosition());
    }
    bool isBy(Cell cell) const {
        return std::ranges::any_of(places, [cell](Vec2 place) {
            const Vec2 apart = place - cell.middle();
            return std::abs(apart.x) < 0.7f && std::abs(apart.y) < 1.5f;
        });
    }

   private:
    std::vector<Vec2> places;
};

// Where people sit, lie and stand at home, or right before or behind that
bool isByASeat(Cell cell) {
    const RoomControll* room = hub().MM->NowRoom_.get();
    return room && room->object().shown() &&
           std::ranges::any_of(std::array{-1, 0, 1}, [&](int row) { return room->isSeat({cell.x, cell.y + row}); });
}

}  // namespace

bool isRestingPlace(Cell cell, const Walker& whose) {
    return isFree(cell, animalWays) && !isByASeat(cell) && !Company(&whose.object()).isBy(cell) &&
           !InSight(cell).hidesMuch(cell);
}

Path strollOf(const Walker& animal, Cell middle, int reach) {
    constexpr int looks = 12;  // for things that would hide it: each takes a while
    const Cell from = animal.cell();
    const Company others(&animal.object()), people(&animal.object(), true);
    std::vector<Cell> targets = WaysFrom(from, animalWays).cells();
    std::erase_if(targets, [&](Cell cell) {
        const bool isNear = std::abs(cell.x - middle.x) <= reach && std::abs(cell.y - middle.y) <= reach;
        return !isNear || isByASeat(cell) || others.isBy(cell);
    });
    dice().shuffle(targets);
    Path way{from};
    for (const Cell target : targets | std::views::take(looks)) {
        if (InSight(target).hidesMuch(target)) continue;
        way = findPath(from, target, animalWays);
        if (std::ranges::none_of(way | std::views::drop(1), [&](Cell cell) { return people.isBy(cell); })) break;
    }
    return way;
}
