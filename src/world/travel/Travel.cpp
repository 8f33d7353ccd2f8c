/*
 * Takes the player out to other places and home again. Leaving closes the self-improvement window
 * if it is open and hands over to travelTo; roads with a waiting time ask their timer first. The
 * ways home all meet in goHome, which stops the player's walk and gives the map manager the
 * routine wayHome. That routine changes the scene while the screen is black and shows rewards and
 * cards once it is light again.
 */
#include "world/travel/Travel.h"

#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "economy/rewards/ItemGet.h"
#include "endings/Achievements.h"
#include "engine/scene/Object.h"
#include "engine/world/Tappable.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Acting.h"
#include "hub/floor/Cards.h"
#include "hub/floor/Countdown.h"
#include "hub/floor/Places.h"
#include "hub/floor/Rewards.h"
#include "hub/floor/Sounds.h"
#include "hub/floor/Telling.h"
#include "hub/floor/Things.h"
#include "hub/hud/NeedBars.h"
#include "life/skillup/SpecUpControll.h"
#include "npc/dates/LoveDateManager.h"
#include "world/places/Road30004.h"
#include "world/places/Road30016.h"
#include "world/player/GameManager.h"
#include "world/player/isPlayerState.h"
#include "world/travel/HeadUp.h"
#include "world/travel/MapManager.h"
#include "world/travel/Place.h"

namespace {

// What was found on the roads. Each kind has a line of its own in the reward window.
void tellOfFinds() {
    Rewards finds = Road30016::takeFinds();
    // The forest is asked only while it exists. Both lots go into one list, so that they are told
    // of together.
    if (const Ref<Road30004> forest = hub().MM->_road30004)
        std::ranges::copy(forest->takeFinds(), std::back_inserter(finds));
    if (!finds.empty()) hub().IG_->tellOf(finds);
}

void closeSelfImprovement() {
    if (hub().SpecUp_->object().shown()) hub().SpecUp_->_Exit();
}

void leaveFor(PlaceId place) {
    closeSelfImprovement();
    travelTo(place);
}

// Some roads stay closed for a while after each visit, and tell for how long.
void leaveFor(PlaceId place, Timer timer, int length) {
    // A refusal returns before the timer starts, so that tapping during the wait does not make it
    // longer.
    if (const Refusal wait = whyNotYet(timer)) return refuse(*wait);
    startTimer(timer, length);
    leaveFor(place);
}

}  // namespace

void Travel::created() {
    // The handlers keep a bare this, so they hold only as long as this component lives.
    const auto onTap = [this](const Ref<Object>& button, void (Travel::*way)()) {
        button->get<Tappable>().onTap = [this, way] { (this->*way)(); };
    };
    onTap(hub().UI_Bot_iconTohome, &Travel::Btn_Tohome);
    onTap(hub().UI_Bot_iconTohome2, &Travel::Btn_Clubtohome);
    onTap(hub().UI_Bot_iconTohome3, &Travel::Btn_Tohome_village);
    onTap(hub().UI_Bot_iconFarm, &Travel::Btn_FarmGo);
    onTap(hub().UI_Bot_iconadventure, &Travel::Btn_Go30004Road);
}

void Travel::Btn_Go10000Road() { leaveFor(PlaceId::MainStreet); }
void Travel::Btn_Go20000Road() { leaveFor(PlaceId::University); }
void Travel::Btn_Go30004Road() { leaveFor(PlaceId::PetMeadow, Timer::PetMeadow, 900); }

void Travel::Btn_Go30004Road_dungeon(int cave) {
    // All caves share one timer: a visit to one closes the others too. Members of the mystery club
    // wait 300 seconds, everybody else 900.
    leaveFor(caveOf(cave), Timer::Cave, saved().Characterdata.Club == Club::Mystery ? 300 : 900);
}

void Travel::myHomeGo() { leaveFor(PlaceId::Hometown); }
void Travel::Btn_FarmGo() { leaveFor(PlaceId::EggYard); }

void Travel::Btn_Tohome() { goHome(Outing::Over); }

void Travel::Btn_Tohome_village() {
    villageOTLCheck();
    goHome(Outing::Over);
}

void Travel::Btn_Tohome_village_date() {
    LoveDateManager::forget();
    goHome(Outing::Over);
}

void Travel::Btn_RoadEventToHome() { goHome(Outing::GoesOn); }

void Travel::Btn_Clubtohome() {
    sfx(Sfx::Click);
    goHome(Outing::Over);
}

void Travel::goHome(Outing outing) {
    GameManager::GM_->StopCor();
    hub().MM->change(wayHome(outing));
}

Routine Travel::wayHome(Outing outing) {
    MapManager& places = *hub().MM;
    // What follows, down to fromBlack, relies on the dark: nobody sees the places go and the home
    // appear.
    co_await toBlack();
    hub().Player_isMe->MyMode = isPlayerState::Home;
    places.showHome();
    music(Music::Home);
    HeadUp::home.show();
    hub().needs->EnergySetting();

    if (outing == Outing::Over) {
        // Before clear(), because the forest keeps its own finds and is asked through the map
        // manager.
        tellOfFinds();
        places.clear();
    }
    co_await seconds(1);
    co_await fromBlack();
    GameManager::GM_->Statu_MovingSetting();
    showRewards();
    showCards();
}
