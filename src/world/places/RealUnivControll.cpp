/*
 * Sets up the campus whenever it is shown, and plays meals in the canteen. shown closes the rooms,
 * then chooses what stands outside by whether the calendar says March, when the friends are also
 * placed and made ready to meet. HallFirstSetting counts a meal at once; the routine it starts
 * only acts it out and tells of it afterwards.
 */
#include "world/places/RealUnivControll.h"

#include "data/tables/Year.h"
#include "engine/scene/Binder.h"
#include "engine/world/Sprite.h"
#include "hub/ControllCenter.h"
#include "hub/hud/NeedBars.h"
#include "life/Calendar.h"
#include "npc/EmtyNPC.h"
#include "npc/TownTalks.h"
#include "ui/scenes/ScreenFade.h"
#include "world/player/GameManager.h"
#include "world/player/isPlayerState.h"
#include "world/travel/Place.h"

void RealUnivControll::bind(Binder& b) {
    b("Inside_hall", Inside_hall);
    b("hall_food", hall_food);
    b("ObjClassInside", ObjClassInside);
    b("ObjMonthEvent", ObjMonthEvent);

    b("NPC_instQuest", NPC_instQuest);
    b("NPC", NPC);
    b("LeaderNPC", LeaderNPC);
}

void RealUnivControll::shown() {
    const bool newYear = hub().calendar->isNowMonth == Month::March;
    Inside_hall->hide();
    hall_food->object().hide();
    for (auto& room : ObjClassInside) room->hide();
    // Just one of the first two entries is shown, 0 in March and 1 otherwise; any later entry is
    // hidden here each time.
    for (std::size_t i = 0; i < ObjMonthEvent.size(); ++i) ObjMonthEvent[i]->setShown(i == (newYear ? 0 : 1));
    for (auto& one : NPC_instQuest) one->object().setShown(!newYear);
    for (auto& leader : LeaderNPC) leader->LeaderNow = true;
    if (newYear) welcomeFreshers();
}

// First-year students meet their friends nearer to the gate.
void RealUnivControll::welcomeFreshers() {
    const bool first = hub().calendar->isNowGrade == 1;
    const auto places = object().get<Place>().spots(first ? "NPCPos_3M" : "NPCPos_3M_2");
    for (std::size_t i = 0; i < NPC.size(); ++i) {
        // Each friend takes the spot with the same index, so both sets of spots need at least as
        // many places as NPC has entries.
        NPC[i]->object().setWorldPosition(places.at(i));
        NPC[i]->setContact(true);
        standAbout(*NPC[i]);
    }
}

// The meal counts in the tick in which it is paid.
void RealUnivControll::HallFirstSetting(int fooduid, int portions) {
    hub().needs->takeIn(fooduid, portions);
    start(StartMotion(fooduid, portions));
}

Routine RealUnivControll::StartMotion(int fooduid, int portions) {
    // Keeps taps off until the routine ends, so that the walk to the seat and the three seconds of
    // eating are not interrupted.
    const TapBlock eating;
    isPlayerState& player = *hub().Player_isMe;
    hall_food->show("FoodSprite", fooduid);
    hall_food->object().show();
    GameManager::GM_->StopCor();
    co_await GameManager::GM_->MoveTargetPos(object().get<Place>().cell("hall_seat"));
    player.AnimSetting(Stance::Talks);
    co_await seconds(3);
    hall_food->object().hide();
    player.AnimSetting(Stance::Stands);
    hub().needs->tellOfMeal(fooduid, portions);
}
