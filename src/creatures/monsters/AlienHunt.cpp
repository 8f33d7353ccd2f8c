/*
 * Runs the hunt as two routines started on the wildlife object: one spawns monsters at random
 * portals, the other counts the time down and then sends the player home. Each catch raises a
 * counter in the save, and the display is refreshed from there.
 */
#include "creatures/monsters/AlienHunt.h"

#include "creatures/monsters/Dens.h"
#include "data/save/DataManager.h"
#include "data/texts/Signs.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Format.h"
#include "engine/base/Random.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Flights.h"
#include "hub/floor/Telling.h"
#include "world/places/HuntDisplay.h"
#include "world/player/isPlayerState.h"
#include "world/travel/Travel.h"

namespace {

void MonsterUIUpdate() { hub().hunt->showCaught(saved().Questdata.Event_CreatrueEx); }

// Takes the portals by value, so the coroutine keeps its own list after MonsterStartFirstSetting
// has returned.
Routine AlienStart(Ref<Object> wildlife, std::vector<Vec2> portals) {
    constexpr int maxCount = 20;
    for (int count = 0; count < maxCount; ++count) {
        spawnMonster("creatures/isMonster", *wildlife, dice().oneOf(portals));
        co_await seconds(1);
    }
}

Routine DecreaseBarOverTime() {
    constexpr int length = 30;
    toast(withSigns(T::W(25), "!!"));  // “Start”
    // Shows 30, 29 and so on down to 0, each for a second, so the trip home begins 31 seconds
    // after the start.
    for (int left = length; left >= 0; --left) {
        hub().hunt->showTime(left, length);
        co_await seconds(1);
    }
    hub().Player_isMe->MyMode = isPlayerState::Home;
    hub().travel->Btn_RoadEventToHome();
}

}  // namespace

void MonsterStartFirstSetting(Object& wildlife, std::vector<Vec2> portals) {
    MonsterUIUpdate();
    hub().hunt->object().show();
    wildlife.start(AlienStart(wildlife, std::move(portals)));
    wildlife.start(DecreaseBarOverTime());
}

void catchAlien(Object& alien) {
    constexpr int icon = 1;
    // Goes up before the refresh, since MonsterUIUpdate reads the count back from the save.
    ++change(saved().Questdata).Event_CreatrueEx;
    MonsterUIUpdate();
    fly(Flight::Drop, Item::SpaceJelly, alien, *hub().PosMonster);
    // “In the bag: {name}!”
    bubble(Bubble::Outdoors, icon, fill(T::S(34), {{"name", TextSetting::Txt_Item_Lang.at(Item::SpaceJelly)}}));
}
