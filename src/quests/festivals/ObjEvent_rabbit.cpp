/*
 * Shows a festival's page and lets the player spend saved points on its prizes. Init must run
 * first: it fixes currentEvent, fills texts and pictures from that festival and lays out the prize
 * strip. Btn_Draw then uses the same festival, takes the points off the save, gives what the draw
 * returns and refreshes the count.
 */
#include "quests/festivals/ObjEvent_rabbit.h"

#include "data/save/DataManager.h"
#include "data/tables/Ids.h"
#include "data/texts/Labels.h"
#include "data/texts/T.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "hub/floor/Counting.h"
#include "quests/events/EventParts.h"
#include "quests/festivals/Festivals.h"

void ObjEvent_rabbit::bind(Binder& b) {
    b("text_title", text_title);
    b("text_content", text_content);
    b("text_EX", text_EX);
    b("GetIcon", GetIcon);
    b("BirdObj", BirdObj);
    b("ClickObj", ClickObj);
    b("Rabbit", Rabbit);
    b("iconImg", strip);
    b("Btn_Draw", &ObjEvent_rabbit::Btn_Draw);
}

// Needs a real festival, since festivalOf uses the event's number minus one as an index and None
// would give -1.
void ObjEvent_rabbit::Init(EventType event) {
    currentEvent = event;
    const Festival& festival = festivalOf(event);
    text_title->set(festival.name());
    text_content->set(T::byKey(festival.text) + "\n" + inBrackets(untilEndOf(event)));
    GetIcon->show("IconSprite", festival.icon);
    BirdObj->show("BirdSprite", festival.bird);
    ClickObj->show(festival.companion);
    Rabbit->show(rabbitOf(event), 0);
    for (const Band& band : festival.prizes)
        addToStrip(*strip, band.emblem ? emblemCell(*band.emblem, "") : rewardCell(band.prize));
    // The blank gets a cell too, because draw fills up the rolls that won nothing with it.
    addToStrip(*strip, rewardCell(blank));
    CountUpdate();
}

void ObjEvent_rabbit::CountUpdate() { text_EX->set(wholeNumber(saved().Questdata.Event_RabbitEx)); }

void ObjEvent_rabbit::Btn_Draw() {
    constexpr int mostAtOnce = 15;
    if (currentEvent == EventType::None) return refuse(T::S2(100));  // “There is no active event.”
    // One point is one roll: 40 points give 15 rolls and leave 25, while 7 give 7 and leave none.
    const int rolls = std::min(saved().Questdata.Event_RabbitEx, mostAtOnce);
    if (rolls < 1) return refuseEmptyDraw();
    const Festival& festival = festivalOf(currentEvent);
    change(saved().Questdata).Event_RabbitEx -= rolls;
    give(festival.draw(rolls, contains(saved().Characterdata.Cos_GetBird, festival.bird)));
    CountUpdate();
}
