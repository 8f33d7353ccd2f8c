#include "world/travel/Travel.h"

#include <fmt/format.h>

#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "economy/ItemGet.h"
#include "endings/OTLWindow.h"
#include "endings/TownCards.h"
#include "engine/scene/Object.h"
#include "engine/world/Tappable.h"
#include "hub/ControllCenter.h"
#include "hub/hud/NeedBars.h"
#include "life/Calendar.h"
#include "life/SpecUpControll.h"
#include "npc/LoveDateManager.h"
#include "ui/dialogs/SimpleNotice.h"
#include "ui/effects/AudioControll.h"
#include "ui/scenes/ScreenFade.h"
#include "world/places/Road30004.h"
#include "world/places/Road30016.h"
#include "world/player/GameManager.h"
#include "world/player/isPlayerState.h"
#include "world/travel/HeadUp.h"
#include "world/travel/MapManager.h"
#include "world/travel/Place.h"

namespace {

// What was found on the roads. Each kind has a line of its own in the reward window.
bool collectFinds() {
    int lines = 0;
    auto collect = [&](int& found, int kind, int uid) {
        if (found != 0) hub().IG_->ItemDataSetting(lines++, kind, uid, std::exchange(found, 0));
    };
    constexpr int item = 3, money = 7, looks = 10, petLooks = 11, pets = 12, stars = 16;
    collect(Road30016::EX_Star, stars, 54);
    collect(Road30016::EX_GM, money, 1);
    collect(Road30016::EX_hairTicket, looks, 44);
    collect(Road30016::EX_petAccTicket, petLooks, 45);
    collect(Road30016::EX_petTicket, pets, 46);
    if (Road30004* forest = hub().MM->_road30004.get()) {
        collect(forest->YellowMushroomEx, item, 37);
        collect(forest->BlueMushroomEx, item, 38);
        collect(forest->GreenMushroomEx, item, 50);
        collect(forest->RedMushroomEx, item, 51);
        collect(forest->JellyEx, item, 52);
        collect(forest->SnowEx, item, 31);
        collect(forest->HeartEx, item, 30);
    }
    return lines > 0;
}

void closeSelfImprovement() {
    if (hub().SpecUp_->opened) hub().SpecUp_->_Exit();
}

void leaveFor(int place) {
    closeSelfImprovement();
    GameManager::GM_->StopCor();
    hub().MM->VillageCheck(place);
}

// Some roads stay closed for a while after each visit, and tell for how long.
void leaveFor(int place, int& cooldown, int length) {
    if (cooldown >= 1) {
        const std::string text = fmt::format(fmt::runtime(T::S(317)), cooldown / 60, cooldown % 60);
        return hub().ObjSimpleNotice->SimpleNoticeSetting(text, SimpleNotice::information, true);
    }
    cooldown = length;
    leaveFor(place);
}

}  // namespace

void Travel::created() {
    const auto onTap = [this](const Ref<Object>& button, void (Travel::*way)()) {
        button->get<Tappable>().onTap = [this, way] { (this->*way)(); };
    };
    onTap(hub().UI_Bot_iconTohome, &Travel::Btn_Tohome);
    onTap(hub().UI_Bot_iconTohome2, &Travel::Btn_Clubtohome);
    onTap(hub().UI_Bot_iconTohome3, &Travel::Btn_Tohome_village);
    onTap(hub().UI_Bot_iconadventure, &Travel::Btn_Go30004Road);
}

void Travel::Btn_Go10000Road() { leaveFor(10000); }
void Travel::Btn_Go20000Road() { leaveFor(20000); }
void Travel::Btn_Go30004Road() { leaveFor(30006, saved().PlayTimedata.Time_Alchemy, 900); }

void Travel::Btn_Go30004Road_dungeon(int cave) {
    constexpr int mystery = 2;
    leaveFor(30008 + cave, saved().PlayTimedata.Time_Dungeon, saved().Characterdata.Club == mystery ? 300 : 900);
}

void Travel::myHomeGo() { leaveFor(30001); }
void Travel::Btn_FarmGo() { leaveFor(30000); }

void Travel::Btn_Tohome() { goHome(Outing::Over); }

void Travel::Btn_Tohome_village() {
    villageOTLCheck();
    goHome(Outing::Over);
}

void Travel::Btn_Tohome_village_date() {
    LoveDateManager::NowLoveDateMode = LoveDateManager::NowLoveDateMode_index = 0;
    goHome(Outing::Over);
}

void Travel::Btn_RoadEventToHome() { goHome(Outing::GoesOn); }

void Travel::Btn_Clubtohome() {
    hub()._audio->effectSetting(1);
    goHome(Outing::Over);
}

void Travel::goHome(Outing outing) {
    GameManager::GM_->StopCor();
    hub().MM->change(wayHome(outing));
}

Routine Travel::wayHome(Outing outing) {
    MapManager& places = *hub().MM;
    co_await hub().Panel_Black->FadeIn();
    hub().Player_isMe->MyMode = isPlayerState::Home;
    places.showHome();
    hub()._audio->SoundSetting(2);
    HeadUp::home.show();
    hub().calendar->VacationIconSetting();
    hub().needs->EnergySetting();

    const bool found = outing == Outing::Over && collectFinds();
    if (outing == Outing::Over) places.clear();
    co_await seconds(1);
    co_await hub().Panel_Black->FadeOut();
    GameManager::GM_->Statu_MovingSetting();
    if (found) hub().IG_->ItemCal();
    else hub().OTL_->showWaiting();
}
