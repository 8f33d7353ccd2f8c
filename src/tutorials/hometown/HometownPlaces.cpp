/*
 * Registers three ways into the same hometown, and the question that can lead there by road.
 * Arranging an entry makes the mother untouchable and lays the place out where needed; beginning
 * it makes her touchable again and starts the welcome, with a word from the bird except on the
 * holiday visit.
 */
#include "tutorials/hometown/HometownPlaces.h"

#include "data/texts/T.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Telling.h"
#include "npc/EmtyNPC.h"
#include "tutorials/hometown/Tutorial2.h"
#include "ui/scenes/Stage.h"
#include "world/player/GameManager.h"
#include "world/player/isBird_Action.h"
#include "world/travel/MapManager.h"
#include "world/travel/Place.h"
#include "world/travel/PlaceEntry.h"

namespace {

// The mother hears who comes near, but not while the place is being set up.
void comeHome(std::optional<Tutorial2::Visit> way) {
    Tutorial2& hometown = *hub().MM->_Myhome;
    hometown._npcMom->myCollider->touchable = false;
    if (hometown.Firsthome) {
        hub().Player_isMe->object().setWorldPosition(hub().MM->NowPlace_->spot("Start_First"));
        hub().Player_Bird->joinPlayer();
    }
    // exchange() hands back the old flag, so isNew holds for the first arrival alone. By the gate
    // the way is empty: a place already laid out is then left as it is, and a new one is set up as
    // if by the road. The other two ways set it up at each visit.
    const bool isNew = !std::exchange(hometown.laidOut, true);
    if (way || isNew) hometown.MyhomeFirstSetting(way.value_or(Tutorial2::ByTheRoad));
}
void meetMother() {
    hub().MM->_Myhome->_npcMom->myCollider->touchable = true;
    hub().MM->_Myhome->welcome();
}
void lookAroundAtHome() {
    meetMother();
    birdSays(T::S(1007));  // “Home sweet home! Let's look around.”
}

PlaceEntry hometown(PlaceId id, std::string start, void (*arrange)(), void (*begin)()) {
    return {.id = id,
            .file = "30001_Home",
            .start = std::move(start),
            .headUp = &HeadUp::road,
            .arrange = arrange,
            .begin = begin};
}

Routine askWhetherHome() {
    // Answers count from 0, so anything but “Go to Hometown” leaves the player where they are.
    if (co_await stage().ask({T::W(550),         // “Go to Hometown”
                              T::W(493)}) == 0)  // “No”
        hub().MM->VillageCheck(PlaceId::HometownByRoad);
}
void askHome(const ZoneWords&) {
    GameManager::GM_->StopCor();
    stage().play(askWhetherHome());
}

}  // namespace

void addHometownPlaces(MapManager& places) {
    places.add(hometown(PlaceId::Hometown, "Start", [] { comeHome(Tutorial2::ForTheHolidays); }, meetMother));
    places.add(hometown(PlaceId::HometownByRoad, "Start", [] { comeHome(Tutorial2::ByTheRoad); }, lookAroundAtHome));
    places.add(hometown(PlaceId::HometownByGate, "Start_Gate", [] { comeHome({}); }, lookAroundAtHome));
    places.zones.add("ask-home", {askHome});  // whether the player would like to see the parents
}
