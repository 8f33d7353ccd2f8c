/*
 * Chooses one mushroom by the month and one by the player's energy, and plants a mix of both on
 * shuffled spots.
 */
#include "world/places/ForestMushrooms.h"

#include "data/save/DataManager.h"
#include "data/tables/Year.h"
#include "engine/base/Random.h"
#include "farm/pickups/Finds.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Things.h"
#include "life/Calendar.h"

int seasonMushroom() {
    const int month = hub().calendar->isNowMonth;
    return month >= Month::March && month <= Month::August ? Item::YellowMushroom : Item::BlueMushroom;
}

bool isRested() { return saved().StatData.isEnergy > 100; }

int energyMushroom() { return isRested() ? Item::GreenMushroom : Item::RedMushroom; }

void SpawnMushrooms(Harvest harvest, Object& wildlife, std::vector<Vec2> spots) {
    dice().shuffle(spots);
    int count = static_cast<int>(spots.size()), ofTheSeason = count / 2;
    if (harvest == Harvest::Usual) {
        // The upper bound is left out: 15 or more spots give 10 to 15 mushrooms. Of 10, the season
        // gets 3 to 7, so 3 or more remain for the other kind.
        count = dice().between(10, std::min(count, 15) + 1);
        ofTheSeason = dice().between(3, count - 2);
    }
    for (int i = 0; i < count; ++i)
        growMushroom(wildlife, spots[i], i < ofTheSeason ? seasonMushroom() : energyMushroom());
}
