/*
 * Counts what is reported to the guide towards the daily and monthly quests, and sets the red dots
 * on the two quest buttons. An event looks up its daily quest, raises that counter and the monthly
 * one tied to it, and then has all dots set again. The same step updates the dots inside the quest
 * window, if it is open.
 */
#include "quests/Quests.h"

#include "data/save/DataManager.h"
#include "data/tables/GameTables.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Canvas.h"
#include "hub/ControllCenter.h"
#include "quests/QuestControll.h"
#include "quests/tabs/DailyQuests.h"

namespace {

// Stops at the cap: 18 and 5 more with a cap of 20 give 20. A counter already at or above it is
// left alone.
void raise(float& counter, int amount, float cap) {
    if (counter < cap) counter = std::min(counter + static_cast<float>(amount), cap);
}

void count(std::size_t quest, int number) {
    QuestData& quests = change(saved().Questdata);
    const DailyQuest& daily = dailyQuests.at(quest);
    // A report with the number 3 adds 3 to a quest that counts hours, but 1 to any other.
    const int amount = daily.hours ? number : 1;
    raise(quests.Save_TodayQ.at(quest), amount, daily.TQ_MAX);
    if (daily.monthly) raise(quests.Save_SpacialQ.at(*daily.monthly), amount, SpacialMAX.at(*daily.monthly));
}

void show(const QuestDots& dots, Object& onButton) {
    onButton.setShown(std::ranges::find(dots, true) != dots.end());
    if (hub().Quest_) hub().Quest_->ApplyQuestDotToPanel();
}

}  // namespace

void Quests::created() {
    Binder b(*this, layer("hud"));
    b("icon_QuestCheck", icon_QuestCheck);
    b("icon_QuestCheck_side", icon_QuestCheck_side);
    guide().listen(*this, [this](Event event, int number) {
        // Endings are counted before the search, which leaves early for an event that no daily
        // quest has.
        if (event == Event::RunEnded) countEnding();
        // Finds the first match only, so an event can feed one daily quest and no second.
        const auto quest = std::ranges::find(dailyQuests, event, &DailyQuest::event);
        if (quest == dailyQuests.end()) return false;
        count(quest - dailyQuests.begin(), number);
        FirstQuestSetting();
        return false;
    });
}

// One ending counts for both quests. Unlike the counters in raise, these two are not capped.
void Quests::countEnding() {
    for (int quest : {Monthly::FewEndings, Monthly::ManyEndings}) ++change(saved().Questdata).Save_SpacialQ.at(quest);
    QuestCheck();
}

void Quests::QuestCheck() { show(mainQuestDots(), *icon_QuestCheck); }
void Quests::QuestCheck_Side() { show(sideQuestDots(), *icon_QuestCheck_side); }

void Quests::FirstQuestSetting() {
    QuestCheck();
    QuestCheck_Side();
}
