#include "quests/Quests.h"

#include "data/save/DataManager.h"
#include "data/tables/GameTables.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Canvas.h"
#include "hub/ControllCenter.h"
#include "hub/Guide.h"
#include "quests/QuestControll.h"

namespace {

struct Counter {
    Event event;
    int daily;
    std::optional<int> monthly = {};
    bool hours = false;  // the event's number counts, not the event
};
constexpr Counter counters[]{
    {Event::ClassEnded, Daily::Classes, Monthly::Classes, true},
    {Event::WorkEnded, Daily::Work, Monthly::Work, true},
    {Event::SkillTrained, Daily::Skills, Monthly::Skills},
    {Event::HadFun, Daily::Fun, Monthly::Fun},
    {Event::AdvertisementRewarded, Daily::FreeRewards},
    {Event::ReachedFurniture, Daily::Walks},
    {Event::HeartSpent, Daily::Hearts},
};

void raise(float& counter, int amount, float cap) {
    if (counter < cap) counter = std::min(counter + static_cast<float>(amount), cap);
}

void count(const Counter& counter, int number) {
    QuestData& quests = change(saved().Questdata);
    const int amount = counter.hours ? number : 1;
    raise(quests.Save_TodayQ.at(counter.daily), amount, TQ_MAX.at(counter.daily));
    if (counter.monthly) raise(quests.Save_SpacialQ.at(*counter.monthly), amount, SpacialMAX.at(*counter.monthly));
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
        if (event == Event::RunEnded) countEnding();
        const auto counter = std::ranges::find(counters, event, &Counter::event);
        if (counter == std::end(counters)) return false;
        count(*counter, number);
        FirstQuestSetting();
        return false;
    });
}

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
