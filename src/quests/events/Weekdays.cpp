/*
 * Supplies the title and the quest cards for the special days of the real week. The Monday card
 * shows the saved count of caught critters and trades 20 of them for gems, while the weekend picks
 * its bonus by the week of the month. Neither card function checks that its days have come, so the
 * caller decides when to ask.
 */
#include "quests/events/Weekdays.h"

#include "data/save/DataManager.h"
#include "data/texts/DateWords.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Format.h"
#include "hub/floor/Day.h"
#include "hub/floor/Flights.h"
#include "hub/floor/Things.h"
#include "life/Calendar.h"

namespace {

constexpr int crittersForGems = 20, gemsForCritters = 20;

void tradeCritters(Object& button) {
    // Only the price is taken off: of 27 critters, 7 stay for the next trade.
    change(saved().Questdata).Event_cockEx -= crittersForGems;
    giveGems(gemsForCritters, button);
}

}  // namespace

std::string todaysTitle() { return format(T::W(1912), dayInLabel(realWeekday())); }  // “{0} Quest”

QuestCards mondayCards() {
    constexpr int cockroach = 119, puppy = 155;
    const Progress caught{static_cast<double>(saved().Questdata.Event_cockEx), crittersForGems};
    return {{.picture = {{{"IconSprite", saved().Settingdata.Setting_Cockroach ? puppy : cockroach}}},
             .title = todaysTitle(),
             // “{building}: something scurries about! Catch 20 on Mondays and trade them for 20 gems.”
             .note = fill(T::S(172), {{"building", TextSetting::Txt_House_Name.at(saved().FurData.HouseLV)}}),
             .progress = caught,
             .state = stateOf(caught),
             .label = std::to_string(gemsForCritters),
             .gems = true,
             .claim = tradeCritters}};
}

QuestCards weekendCards() {
    constexpr std::array icons{Icon::Star, Icon::Energy, Icon::Money, Icon::Flask};
    // A fifth week counts as the fourth: 5 becomes 4 and then index 3, which is the flask with
    // text 165.
    const int week = std::clamp(Calendar::GetWeekOfMonth(realDate()), 1, 4) - 1;
    QuestCards cards{{.picture = {{{"IconSprite", icons.at(week)}}}, .title = T::S(162 + week)}};
    if (realWeekday() != Weekday::Friday)
        // “Saturday and Sunday: 100 gems on the notice board”
        cards.push_back({.picture = {{{"IconSprite", Icon::Gem}}}, .title = T::S(166)});
    return cards;
}
