#include "creatures/critters/Cockroach.h"

#include "data/save/DataManager.h"
#include "economy/MoneyControll.h"
#include "economy/rewards/LuckyTicket.h"
#include "engine/base/Random.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Cards.h"
#include "hub/floor/Day.h"
#include "hub/floor/Flights.h"
#include "quests/events/Weekdays.h"
#include "world/player/isPlayerState.h"
#include "world/scenery/HouseShell.h"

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

// A cockroach crawls up any wall. The puppy keeps to the floor on which the player is, or to the ground outside.
std::optional<Runner::Track> Cockroach::track() const {
    constexpr float onItsFeet = 12;
    auto ground = Runner::track();
    if (!ground || !puppy) return ground;
    const float feet = hub().Player_isMe->object().worldPosition().y;
    const auto [front, back] = HouseShell::storeyAt(feet).value_or(HouseShell::Storey{feet - 1, feet});
    const auto onScreen = [&](float y) { return ground->layer->toWorld().undo({0, y}).y + onItsFeet; };
    ground->lowest = onScreen(front);
    ground->highest = onScreen((front + back) / 2);  // furniture stands along the wall
    return ground;
}

void Cockroach::caught(Object& where) {
    constexpr int cockroachCard = 30, puppyCard = 71;
    dropSomething(where);
    if (realWeekday() == Weekday::Monday) ++change(saved().Questdata).Event_cockEx;
    award(puppy ? puppyCard : cockroachCard);
    showCards();
}
