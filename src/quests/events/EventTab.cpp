#include "quests/events/EventTab.h"

#include "data/tables/Year.h"
#include "engine/scene/Templates.h"
#include "quests/cards/QuestList.h"
#include "quests/events/NewHairEvent.h"
#include "quests/events/Streaks.h"
#include "quests/events/Weekdays.h"
#include "quests/festivals/ObjEvent_rabbit.h"

namespace {

Routine showPetsInTurn(Ref<QuestList> streaks) {
    while (true) {
        co_await realSeconds(secondsForEachPet);
        streaks->refresh();
    }
}

}  // namespace

void EventTab::shown() {
    object().destroyChildren();
    HollidaySetting();
    addMonth();
    EventQSetting();
    add("quests/events/eggs");
    if (newLooksOn(realDate())) add("quests/events/new-looks");
    add("quests/events/costume-box");
    start(showPetsInTurn(addCards("Streaks", streakCards)));
}

void EventTab::HollidaySetting() {
    const EventType event = EventSchedule::GetCurrentEvent();
    if (event == EventType::Aniver) add("quests/events/stamp-card");
    if (event != EventType::None) add("quests/events/festival").get<ObjEvent_rabbit>().Init(event);
}

void EventTab::addMonth() {
    add(realMonth() == Month::June      ? "quests/events/plant"
        : realMonth() == Month::October ? "pets/hamster"
                                        : "quests/events/month");
}

void EventTab::EventQSetting() {
    const int day = realWeekday();
    if (isWeekend(day)) addCards("EventQ_weekBuff", weekendCards);
    else if (day == Weekday::Monday) addCards("ObjEvent_Mon", mondayCards);
    else add(day == Weekday::Wednesday ? "quests/events/old-looks" : "quests/events/dishes");
}

Object& EventTab::add(const std::string& panel) {
    Object& made = templates().create(panel, object());
    made.show();
    return made;
}

QuestList& EventTab::addCards(std::string name, QuestCards (*cards)()) {
    auto& list = add("quests/list").get<QuestList>();
    list.object().name = std::move(name);
    list.cards = cards;
    list.refresh();
    return list;
}
