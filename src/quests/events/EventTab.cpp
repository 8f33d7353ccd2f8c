/*
 * Builds the event panels of the real day in three columns, from templates chosen by festival,
 * month and weekday. Each showing clears the columns and starts over, so nothing has to be updated
 * when the date changes between two showings. Plain panels come from add, and lists of cards from
 * addCards, which also hands them their source.
 */
#include "quests/events/EventTab.h"

#include "data/tables/Year.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Templates.h"
#include "quests/cards/QuestList.h"
#include "quests/events/NewHairEvent.h"
#include "quests/events/Streaks.h"
#include "quests/events/Weekdays.h"
#include "quests/festivals/ObjEvent_rabbit.h"

namespace {

// Has no end of its own; each refresh asks the list's source for its cards again.
Routine showPetsInTurn(Ref<QuestList> streaks) {
    while (true) {
        co_await realSeconds(secondsForEachPet);
        streaks->refresh();
    }
}

}  // namespace

void EventTab::bind(Binder& b) {
    b("OfToday", ofToday);
    b("OfWeekday", ofWeekday);
    b("EveryDay", everyDay);
}

void EventTab::shown() {
    // Without this, a second showing would put the same panels below the old ones.
    for (const Ref<Object>& column : {ofToday, ofWeekday, everyDay}) column->destroyChildren();
    HollidaySetting();
    addMonth();
    EventQSetting();

    add(*everyDay, "quests/events/eggs");
    // In half months without a set of looks the panel is left out.
    if (newLooksOn(realDate())) add(*everyDay, "quests/events/new-looks");
    add(*everyDay, "quests/events/costume-box");
    start(showPetsInTurn(addCards(*everyDay, "Streaks", streakCards)));
}

void EventTab::HollidaySetting() {
    const EventType event = EventSchedule::GetCurrentEvent();
    // The anniversary passes both checks and gets two panels, the stamp card above the festival.
    if (event == EventType::Aniver) add(*ofToday, "quests/events/stamp-card");
    if (event != EventType::None) add(*ofToday, "quests/events/festival").get<ObjEvent_rabbit>().Init(event);
}

void EventTab::addMonth() {
    add(*ofToday, realMonth() == Month::June      ? "quests/events/plant"
                  : realMonth() == Month::October ? "pets/hamster"
                                                  : "quests/events/month");
}

void EventTab::EventQSetting() {
    const int day = realWeekday();
    if (isWeekend(day)) addCards(*ofWeekday, "EventQ_weekBuff", weekendCards);
    else if (day == Weekday::Monday) addCards(*ofWeekday, "ObjEvent_Mon", mondayCards);
    else add(*ofWeekday, day == Weekday::Wednesday ? "quests/events/old-looks" : "quests/events/dishes");
}

Object& EventTab::add(Object& column, const std::string& panel) {
    Object& made = templates().create(panel, column);
    made.show();
    return made;
}

// The list is already shown by add before it has its source, so it is refreshed by hand once cards
// is set.
QuestList& EventTab::addCards(Object& column, std::string name, QuestCards (*cards)()) {
    auto& list = add(column, "quests/list").get<QuestList>();
    list.object().name = std::move(name);
    list.cards = cards;
    list.refresh();
    return list;
}
