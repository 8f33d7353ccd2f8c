/*
 * Runs the creature collection with its monthly gems and one final reward. Showing the tab first
 * renews the saved lists if the month has changed, then draws the cells and the final card from
 * them. Two saved lists run in parallel, creature ids and their paid states, and are joined by
 * index. Tapping a cell pays it and refreshes both views.
 */
#include "quests/tabs/AlpacaQuest.h"

#include "data/save/DataManager.h"
#include "data/tables/Creatures.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "economy/cells/CellGrid.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "hub/floor/Bag.h"
#include "hub/floor/Day.h"
#include "hub/floor/Flights.h"
#include "hub/floor/Sounds.h"
#include "quests/cards/QuestRow.h"

namespace {

constexpr int unpaid = 0, paid = 2;
constexpr int gemsForOne = 30;
constexpr int finalCreature = Item::PuddingDragon, finalLook = 39;

NPCInfoData& record() { return saved().NPCInfodata; }

void CheckMonthlyReset() {
    // November 2031 becomes 203111, so the same month of another year counts as new.
    const int month = static_cast<int>(realDate().year()) * 100 + realMonth();
    if (month == record().AlpacaQuestResetMonth) return;
    NPCInfoData& collection = change(record());
    collection.AlpacaQuestUIDs.assign(NowUseCreatureList.begin(), NowUseCreatureList.end());
    // The final creature is the prize, so it can't be a condition for itself. It must go before
    // the states are sized, or the two lists would differ in length.
    std::erase(collection.AlpacaQuestUIDs, finalCreature);
    collection.AlpacaQuest.assign(collection.AlpacaQuestUIDs.size(), unpaid);
    collection.AlpacaQuestResetMonth = month;
}

// Owning one is enough, and paying doesn't use it up. An index outside the lists makes at() throw.
bool pays(int index) {
    return record().AlpacaQuest.at(index) != paid && itemCount(record().AlpacaQuestUIDs.at(index)) > 0;
}

// Paid creatures look plain, those ready to pay are rare with a gem, and those the player lacks
// are locked.
CellLook creatureCell(int index) {
    CellLook look{{{"ItemSprite", record().AlpacaQuestUIDs.at(index)}}};
    if (record().AlpacaQuest.at(index) == paid) return look;
    look.state = pays(index) ? CellLook::Rare : CellLook::Locked;
    if (pays(index)) look.mark = Icon::Gem;
    return look;
}

void Btn_GetReward(Object&) {
    sfx(Sfx::Click);
    // The monthly reset leaves this flag alone, which is why the reward comes once in a life.
    claim(change(record()).AlpacaQuestFinalRewardReceived, {Reward::birdLook(finalLook), Reward::item(finalCreature)});
}

}  // namespace

void AlpacaQuest::bind(Binder& b) {
    b("Creatures", creatures);
    b("FinalReward", finalReward);
    creatures->picks = CellGrid::Picks::None;
    creatures->onTap = [this](int index) { Btn_Getgem(index); };
    finalReward->onClaimed = [this] { UpdateCompleteCount(); };
}

void AlpacaQuest::shown() {
    CheckMonthlyReset();
    UpdateCompleteCount();
    creatures->show(std::ssize(record().AlpacaQuestUIDs), creatureCell);
}

void AlpacaQuest::Btn_Getgem(int index) {
    // Each cell passes its taps on, so locked and paid ones are turned away here.
    if (!pays(index)) return;
    change(record()).AlpacaQuest[index] = paid;
    giveGems(gemsForOne, *creatures->cell(index));
    creatures->update(std::ssize(record().AlpacaQuestUIDs));
    UpdateCompleteCount();
}

// Progress counts paid creatures, not owned ones: with 12 in the list and 11 paid the card stays
// open, even if the twelfth is owned but not yet tapped.
void AlpacaQuest::UpdateCompleteCount() {
    const auto& states = record().AlpacaQuest;
    const bool taken = record().AlpacaQuestFinalRewardReceived;
    const Progress progress{static_cast<double>(std::ranges::count(states, paid)), static_cast<double>(states.size()),
                            taken ? T::W(182) : ""};  // “Done”
    // An empty list would stand at 0 of 0, so it is ruled out explicitly.
    const bool ready = !states.empty() && progress.reached() && !taken;
    // “Epic”
    const std::string creature = format("[{0}] {1}", T::W(472), TextSetting::Txt_Item_Lang.at(finalCreature));
    finalReward->show({.picture = {{{"ItemSprite", finalCreature}, {"BirdSprite", finalLook}}},
                       .title = T::S(1155),                                 // “Creature Collection”
                       .reward = rewardLine(creature) + "\n" + T::S(1156),  // “and a very special look for your bird”
                       .hint = T::S(1158),                                  // “The big reward can be taken once.”
                       .progress = progress,
                       .state = ready ? QuestCard::Ready : QuestCard::Open,
                       .label = ready ? T::W(154) : "",  // “Get”
                       .claim = Btn_GetReward});
}
