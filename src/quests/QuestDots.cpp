/*
 * Answers whether something in the quests can be claimed, from the saved counters and marks alone.
 * The single checks serve the tabs of the quest window, and the two groups of three serve the
 * buttons outside it. Nothing is changed here, so they may be asked at any time.
 */
#include "quests/QuestDots.h"

#include "data/save/DataManager.h"
#include "data/tables/Creatures.h"
#include "data/tables/GameTables.h"
#include "life/clock/Timers.h"
#include "quests/Quests.h"
#include "quests/tabs/CollectQuest.h"
#include "quests/tabs/DailyQuests.h"
#include "quests/village/VillageCards.h"

namespace {

const QuestData& quests() { return saved().Questdata; }

// A quest waits from reaching its maximum until it is marked as claimed.
bool monthlyWaits(int quest) {
    return quests().Save_SpacialQ.at(quest) >= SpacialMAX.at(quest) && !quests().Save_SpacialQ_Fin.at(quest);
}

}  // namespace

QuestDots mainQuestDots() { return {dailyWaits(), countedMonthlyWaits() || goalWaits(), costumeBoxWaits()}; }
QuestDots sideQuestDots() { return {playTimeWaits(), eggsWait(), villageWaits()}; }

// A single reached and unclaimed quest settles it at once. Past the loop every reached quest has
// been claimed, so only the prize for all of them can be left: it waits if none fell short and
// Save_AllQ_Fin is not set.
bool dailyWaits() {
    bool all = true;
    for (std::size_t quest = 0; quest < dailyQuests.size(); ++quest) {
        const bool done = quests().Save_TodayQ[quest] >= dailyQuests[quest].TQ_MAX;
        if (done && !quests().Save_TodayQ_Fin[quest]) return true;
        all &= done;
    }
    return all && !quests().Save_AllQ_Fin;
}

// The two quests for endings are not asked, so they light no dot by this way.
bool countedMonthlyWaits() {
    return std::ranges::any_of(std::array{Monthly::Work, Monthly::Classes, Monthly::Fun, Monthly::Skills},
                               monthlyWaits);
}

bool playTimeWaits() { return monthlyWaits(Monthly::PlayTime); }

bool costumeBoxWaits() { return saved().PlayTimedata.Time_NewGetCos >= newCostumeEarned; }

bool eggsWait() { return saved().Goodsdata.Quest3_Egg >= 1; }
