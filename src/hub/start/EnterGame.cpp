#include "hub/start/EnterGame.h"

#include "creatures/critters/Cockroach.h"
#include "data/save/DataManager.h"
#include "data/tables/Year.h"
#include "data/texts/T.h"
#include "economy/MoneyControll.h"
#include "home/HomePets.h"
#include "home/RoomGuests.h"
#include "hub/ControllCenter.h"
#include "hub/Guide.h"
#include "hub/Questions.h"
#include "hub/floor/Acting.h"
#include "hub/floor/Day.h"
#include "hub/floor/OpenWindow.h"
#include "hub/floor/Sounds.h"
#include "hub/floor/Telling.h"
#include "hub/hud/NeedBars.h"
#include "life/Calendar.h"
#include "life/sky/SkyControll.h"
#include "online/AdManager.h"
#include "phone/PhoneControll.h"
#include "tutorials/lessons/FeatureTutorials.h"
#include "tutorials/prologue/Prologue.h"
#include "ui/dialogs/NoticeDialog.h"
#include "world/player/GameManager.h"
#include "world/player/isBird_Action.h"
#include "world/player/isPlayerState.h"
#include "world/travel/HeadUp.h"
#include "world/travel/MapManager.h"

namespace {

void arriveAtHome() {
    hub().Player_isMe->object().show();
    hub().Player_Bird->object().show();
    hub().guests->comeBack();
    hub().MM->HouseFirstSetting();
    hub().pets->PlayerPetSetting();
    HeadUp::home.show();
    hub().MoneyCont->MoneyTextControll();
    hub().needs->isStateBarSetting();
    music(Music::Home);
}

bool awayForVacation() {
    const auto& player = saved().Characterdata;
    return player.VacationSelect && player.isVacation == Vacation::Farm && !player.FarmFinish;
}

Routine usualDay() {
    hub().calendar->VacationCheck();
    hub().calendar->EveryDayCheck();
    hub().tutorials->remind();
    hub().UI_Top_Left->show();
    hub().Trs_TalkNotice->show();
    co_await nextTick();  // the home took this one
    showNews();
    hub().calendar->WeekTextsetting();
    hub().sky->TileSetting();

    if (awayForVacation()) {
        GameManager::GM_->UseFur = false;
        hub().MM->VillageCheck(PlaceId::Hometown);
    } else {
        co_await fromBlack();
        GameManager::GM_->UseFur = false;
        GameManager::GM_->MovingSetting();
        hub()._cockroach->CocStartSetting();
        hub().calendar->HollidaySetting();
    }
    hub().Player_Bird->object().show();
    hub().Player_Bird->joinPlayer();
    if (!online()) noticeInTurn(Notice::Message, T::S(278) + "\n\n" + T::S(279));  // “You're offline.” “Daily...”
}

}  // namespace

// The phone lies open at the notice board. The back key belongs to the home behind it.
void showNews() {
    PhoneControll& phone = *hub().PC_;
    phone.StartPhone = true;
    phone.btn_GoApp(PhoneApp::NoticeBoard);
    OpenWindow::hold(phone.object(), BackKey::MainScreen);
}

Routine enterGame() {
    arriveAtHome();
    if (!saved().Tutodata.FirstDone) {
        hub().prologue->begin();
        co_return;
    }
    hub()._admanager->StartSetting();
    welcomeBack();
    if (guide().on(Event::Started)) co_await fromBlack();
    else co_await usualDay();
}
