/*
 * Sends a cockroach or a puppy across the screen, as the settings say, and rewards whoever catches
 * it with a card and perhaps a ticket or a gem.
 */
#include "creatures/Cockroach.h"

#include "data/save/DataManager.h"
#include "economy/MoneyControll.h"
#include "engine/base/Random.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Cards.h"
#include "hub/floor/Day.h"
#include "hub/floor/Flights.h"

namespace {

// Of fifty, three carry a ticket and 27 a gem.
void dropSomething(Object& from) {
    constexpr std::pair<RewardKind, int> tickets[]{{RewardKind::CostumeTicket, Emblem::CostumeTicket},
                                                   {RewardKind::PetCostumeTicket, Emblem::PetCostumeTicket},
                                                   {RewardKind::PetTicket, Emblem::PetTicket}};
    constexpr int lots = 50, winning = 30;
    // The number drawn is also the index of the ticket: 0 to 2 give one, 3 to 29 a gem and 30 to
    // 49 nothing. Another ticket in the table would therefore take its chance from the gems.
    const int drawn = dice().below(lots);
    if (drawn < std::ssize(tickets)) {
        keep(Reward::tickets(tickets[drawn].first));
        fly(Flight::Ticket, tickets[drawn].second, from);
    } else if (drawn < winning) {
        hub().MoneyCont->GetGem(1);
        flyGems(from, 1);
    }
}

}  // namespace

void Cockroach::CocStartSetting() {
    // Kept until the next start, so that the card in caught() fits the animal that was running.
    puppy = saved().Settingdata.Setting_Cockroach;
    keepRunning({.frames = puppy ? "Img_dog" : "Img_coc",
                 .minWaitTime = 50,
                 .maxWaitTime = 60,
                 .speed = 120,
                 .fromAbove = !puppy});
}

void Cockroach::caught(Object& where) {
    constexpr int cockroachCard = 30, puppyCard = 71, monday = 1;
    dropSomething(where);
    if (realWeekday() == monday) ++change(saved().Questdata).Event_cockEx;
    award(puppy ? puppyCard : cockroachCard);
    showCards();
}
