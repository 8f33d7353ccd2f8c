/*
 * Hands out the presents of a seasonal road and sums them up for a later report. A lot is an index
 * into presents, whose rows refer to the static EX_ counters; winsPresent raises these and
 * takeFinds empties them. The real month decides on decoration and greeting.
 */
#include "world/places/Road30016.h"

#include "data/tables/Year.h"
#include "data/texts/T.h"
#include "economy/MoneyControll.h"
#include "engine/scene/Binder.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Day.h"
#include "hub/floor/Flights.h"
#include "hub/floor/Telling.h"
#include "hub/floor/Things.h"

namespace {

const struct Present {
    RewardKind kind;
    // A reference, so that a row of this const table can still raise its counter.
    int& found;
    int plain, golden;
    Flight flight;
    int picture, pieces = 1;
} presents[]{{RewardKind::Stars, Road30016::EX_Star, 100, 500, Flight::Stars, Icon::Star, 3},
             {RewardKind::Money, Road30016::EX_GM, 100'000, 500'000, Flight::Money, Icon::Money, 3},
             {RewardKind::CostumeTicket, Road30016::EX_hairTicket, 1, 2, Flight::Ticket, Emblem::CostumeTicket},
             {RewardKind::PetCostumeTicket, Road30016::EX_petAccTicket, 1, 2, Flight::Ticket, Emblem::PetCostumeTicket},
             {RewardKind::PetTicket, Road30016::EX_petTicket, 1, 2, Flight::Ticket, Emblem::PetTicket}};

}  // namespace

void Road30016::bind(Binder& b) {
    b("Obj5", Obj5);
    b("Obj12", Obj12);
}

// The counters are static and would otherwise carry over the sums of an earlier road.
void Road30016::created() {
    for (const Present& present : presents) present.found = 0;
}

void Road30016::shown() {
    Obj5->setShown(realMonth() == Month::May);
    Obj12->setShown(realMonth() == Month::December);
}

// Lots 0 to 4 win and higher ones lose; a negative lot must not be passed, as it would index
// before the table. Lot 1 with golden gives 500,000 money, adds as much to EX_GM and sends three
// pictures flying: pieces is for the show alone.
bool Road30016::winsPresent(int lot, Object& from, bool golden) {
    if (lot >= std::ssize(presents)) return false;
    const auto& present = presents[lot];
    const int amount = golden ? present.golden : present.plain;
    keep({present.kind, 0, amount});
    hub().MoneyCont->MoneyTextControll();
    present.found += amount;
    fly(present.flight, present.picture, from, *hub().UI_Bot_iconTohome, present.pieces);
    return true;
}

Rewards Road30016::takeFinds() {
    Rewards finds;
    for (const Present& present : presents)
        if (present.found != 0) finds.push_back({present.kind, 0, std::exchange(present.found, 0)});
    return finds;
}

void Road30016::tellOfSeason() {
    // Past this check the month is May or December, so whatever isn't May takes text 5.
    if (realMonth() == Month::May || realMonth() == Month::December)
        // “Eggs! Grab them, quick!” “A gift tree! Bump into it!”
        bubble(Bubble::Outdoors, Icon::Wave, T::S2(realMonth() == Month::May ? 33 : 5));
}
