/*
 * Plays the arrival in a new house between two black screens. The house is swapped in the first
 * darkness, the agent speaks and walks to the gate, and the second darkness covers the clearing of
 * the stage.
 */
#include "world/travel/MovingHouse.h"

#include "data/texts/TextSetting.h"
#include "home/HomePets.h"
#include "hub/ControllCenter.h"
#include "hub/Guide.h"
#include "hub/floor/Acting.h"
#include "npc/EmtyNPC.h"
#include "ui/scenes/Stage.h"
#include "world/travel/MapManager.h"
#include "world/travel/Place.h"

// The estate agent shows the home, and leaves by the gate.
Routine moveHouse(int house) {
    constexpr int estateAgent = 0;
    MapManager& places = *hub().MM;
    stage().takePlayer();
    co_await toBlack();
    places.replaceHome(house);
    // Follows replaceHome, so the display is hidden with the new home already in place.
    for (Ref<Object> group :
         {hub().UI_Top_All, hub().UI_Bot_Left, hub().UI_Bot_Right, hub().UI_Bot_PhonePivot, hub().Trs_TalkNotice})
        stage().hide(*group);
    const Ref<EmtyNPC> agent = stage().enter({});
    // One cell to the left of the spot where showHome has just put the player.
    agent->object().setWorldPosition(places.home->spot("Start_Room") - Vec2{1, 0});
    agent->CharacterSetting_nomal(estateAgent);
    co_await fromBlack();

    co_await says(agent, {TextSetting::Txt_House_Lang.at(house)});
    agent->HandItem->hide();
    co_await seconds(1);
    co_await agent->MovePath2(places.home->cell("GatePos"));

    co_await toBlack();
    hub().pets->PlayerPetSetting();
    stage().clear();
    // If the guide returns true for this event, the screen is still black when the scene ends.
    if (!guide().on(Event::MovedIn, house)) co_await fromBlack();
}
