/*
 * Hides rabbits on randomly chosen spots whenever the place is shown in the real April, reusing
 * those made earlier and hiding the surplus.
 */
#include "world/places/HolidayRabbits.h"

#include "data/tables/Year.h"
#include "engine/base/Random.h"
#include "engine/scene/Templates.h"
#include "life/work/TimedWork.h"
#include "world/travel/Place.h"

void HolidayRabbits::shown() {
    if (TimedWork::realMonth != Month::April) return;
    auto hidingPlaces = object().get<Place>().spots("HidingPlace");
    dice().shuffle(hidingPlaces);
    const std::size_t count = std::min<std::size_t>(dice().between(4, 9), hidingPlaces.size());
    // Rabbits destroyed since the last time leave null Refs. They are dropped first, because the
    // loops below use each entry without a test.
    std::erase_if(Questmon, [](auto& one) { return !one; });
    for (std::size_t i = 0; i < count; ++i) {
        rabbit(i).setWorldPosition(hidingPlaces[i]);
        rabbit(i).show();
    }
    for (std::size_t i = count; i < Questmon.size(); ++i) Questmon[i]->hide();
}

Object& HolidayRabbits::rabbit(std::size_t number) {
    if (number >= Questmon.size()) Questmon.emplace_back(templates().create("creatures/isMonSanta", object()));
    return *Questmon[number];
}
