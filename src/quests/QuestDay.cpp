/*
 * Starts the daily and monthly quests anew when the saved stamp is from another day or month.
 * checkQuestDay clears the counters first and then has the dots and an open quest window show
 * them.
 */
#include "quests/QuestDay.h"

#include "data/save/DataManager.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Day.h"
#include "quests/QuestControll.h"
#include "quests/Quests.h"

namespace {

void TodayQ_Reset() {
    QuestData& quests = change(saved().Questdata);
    quests.Save_TodayQ = {};
    quests.Save_TodayQ_Fin = {};
    quests.Save_AllQ_Fin = false;
    change(saved().Goodsdata).Quest3_Egg = 0;
}

void SpacialQ_Reset() {
    QuestData& quests = change(saved().Questdata);
    // Refilling at the same size keeps the positions of Monthly valid.
    quests.Save_SpacialQ.assign(quests.Save_SpacialQ.size(), 0);
    quests.Save_SpacialQ_Fin.assign(quests.Save_SpacialQ_Fin.size(), false);
    quests.Event_CreatrueEx = 0;
    change(saved().PlayTimedata).QuestPlayTime = 0;
}

}  // namespace

bool checkQuestDay() {
    std::string& stamp = change(saved().Settingdata).LastTime_Quest;
    // The month is compared before newDay gets the stamp, so the answer rests on the old date even
    // if newDay moves it on. It counts only once newDay has agreed.
    const bool newMonth = inOtherMonth(stamp);
    if (!newDay(stamp)) return false;
    if (newMonth) SpacialQ_Reset();
    TodayQ_Reset();
    hub().quests->FirstQuestSetting();
    if (hub().Quest_) hub().Quest_->showNewDay();
    return true;
}

// Clears no counter, unlike checkQuestDay.
void stampQuestDay() { change(saved().Settingdata).LastTime_Quest = stampOf(); }
