/*
 * Sends small pictures from one object to another, and with the give functions changes the balance
 * first. All flights end in SpawnItems(); if the caller names no goal, ItemAcquireFx::goalOf()
 * supplies it.
 */
#include "hub/floor/Flights.h"

#include "economy/MoneyControll.h"
#include "economy/rewards/ItemAcquireFx.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Things.h"

void fly(Flight flight, int picture, Object& from, int pieces) {
    fly(flight, picture, from, ItemAcquireFx::goalOf(flight), pieces);
}

void fly(Flight flight, int picture, Object& from, Object& to, int pieces) {
    hub().flyingIcons->SpawnItems(pieces, flight, picture, from, to);
}

void flyMoney(Object& from, int pieces) { fly(Flight::Money, Icon::Money, from, pieces); }
void flyGems(Object& from, int pieces) { fly(Flight::Gems, Icon::Gem, from, pieces); }
void flyStars(Object& from, int pieces) { fly(Flight::Stars, Icon::Star, from, pieces); }

// The pieces are only for show: 1000 with 5 pieces adds 1000, not 5000.
void giveMoney(std::int64_t amount, Object& from, int pieces) {
    hub().MoneyCont->GetMoney(amount);
    flyMoney(from, pieces);
}

void giveGems(int gems, Object& from, int pieces) {
    hub().MoneyCont->GetGem(gems);
    flyGems(from, pieces);
}

void giveStars(int stars, Object& from, int pieces) {
    hub().MoneyCont->GetStar(stars);
    flyStars(from, pieces);
}
