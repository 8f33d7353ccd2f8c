/*
 * Builds the cards of the daily quests, headed by one for finishing them all. Progress and claimed
 * flags come from the save, while limits, icons and texts come from the dailyQuests table, matched
 * by index. Single claims pay gems; the claim for all pays tickets and raises two saved counters.
 */
#include "quests/tabs/DailyQuests.h"

#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "hub/floor/Flights.h"

namespace {

constexpr int gemsForOne = 10;
constexpr std::array ticketsForAll{Reward::tickets(RewardKind::CostumeTicket, 6),
                                   Reward::tickets(RewardKind::PetCostumeTicket, 6),
                                   Reward::tickets(RewardKind::PetTicket, 2)};

void Btn_Done_TodayQ(int quest, Object& button) {
    change(saved().Questdata).Save_TodayQ_Fin.at(quest) = true;
    giveGems(gemsForOne, button);
}

// A lesson may want to have its say before the tickets are shown.
void GetTotalQ(Object&) {
    QuestData& quests = change(saved().Questdata);
    quests.Save_AllQ_Fin = true;
    ++quests.Event_DailyQEx;
    ++quests.Event_DailyQEx_30;
    // The tickets are credited first, so they are the player's whether or not the guide delays the
    // window.
    credit({ticketsForAll.begin(), ticketsForAll.end()});
    // When on() returns true, the rewards aren't shown from here.
    if (!guide().on(Event::DailyQuestsRewarded)) showRewards();
}

QuestCard cardOf(int quest) {
    const QuestData& quests = saved().Questdata;
    const DailyQuest& daily = dailyQuests.at(quest);
    const Progress progress{quests.Save_TodayQ.at(quest), daily.TQ_MAX};
    return {.picture = {{{"IconSprite", daily.icon}}},
            .title = T::byKey(daily.sentence),
            .progress = progress,
            .state = stateOf(progress, quests.Save_TodayQ_Fin.at(quest)),
            .label = std::to_string(gemsForOne),
            .gems = true,
            .claim = [quest](Object& button) { Btn_Done_TodayQ(quest, button); }};
}

// Expects the single quests' cards only, and counts those in the Done state: three of five give 3
// / 5. An extra card in the list would raise the total.
QuestCard cardOfAll(const QuestCards& cards) {
    const Progress progress{static_cast<double>(std::ranges::count(cards, QuestCard::Done, &QuestCard::state)),
                            static_cast<double>(cards.size())};
    return {.picture = {{{"IconSprite", Icon::Medal}}},
            .title = T::S(118),  // “Finish all of them!”
            .prizes = {ticketsForAll.begin(), ticketsForAll.end()},
            .progress = progress,
            .state = stateOf(progress, saved().Questdata.Save_AllQ_Fin),
            .label = T::W(154),  // “Get”
            .claim = GetTotalQ};
}

}  // namespace

QuestCards dailyCards() {
    QuestCards cards;
    for (int quest = 0; quest < std::ssize(dailyQuests); ++quest) cards.push_back(cardOf(quest));
    // The card for all is built from the list before it is inserted, so it doesn't count itself.
    cards.insert(cards.begin(), cardOfAll(cards));
    return cards;
}
