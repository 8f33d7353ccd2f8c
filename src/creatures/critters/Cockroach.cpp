#include "creatures/critters/Cockroach.h"

#include "data/save/DataManager.h"
#include "economy/MoneyControll.h"
#include "economy/rewards/LuckyTicket.h"
#include "engine/base/Random.h"
#include "hub/floor/Cards.h"
#include "hub/floor/Day.h"
#include "hub/floor/Flights.h"
#include "quests/events/Weekdays.h"

namespace {

// Of fifty, three carry a ticket and 27 a gem.
void dropSomething(Object& from) {
    constexpr int lots = 50, winning = 30;
    const int lot = dice().below(lots);
    if (winsTicket(lot, from) || lot >= winning) return;
    giveGems(1, from, 1);
}

}  // namespace

void Cockroach::CocStartSetting() {
    puppy = saved().Settingdata.Setting_Cockroach;
    keepRunning({.frames = puppy ? "Img_dog" : "Img_coc",
                 .minWaitTime = 50,
                 .maxWaitTime = 60,
                 .speed = 120,
                 .fromAbove = !puppy});
}

void Cockroach::caught(Object& where) {
    constexpr int cockroachCard = 30, puppyCard = 71;
    dropSomething(where);
    if (realWeekday() == Weekday::Monday) ++change(saved().Questdata).Event_cockEx;
    award(puppy ? puppyCard : cockroachCard);
    showCards();
}
