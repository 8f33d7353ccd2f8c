#include "hub/EnterGame.h"

#include "creatures/Cockroach.h"
#include "data/DataManager.h"
#include "data/T.h"
#include "economy/MoneyControll.h"
#include "home/HomePets.h"
#include "home/RoomControll.h"
#include "hub/ControllCenter.h"
#include "hub/NeedBars.h"
#include "hub/NewGame.h"
#include "hub/NoticeDialog.h"
#include "life/Buffs.h"
#include "life/Calendar.h"
#include "life/PlayTimeControll.h"
#include "life/SkyControll.h"
#include "online/AdManager.h"
#include "phone/PhoneControll.h"
#include "quests/Quests.h"
#include "tutorials/FeatureTutorials.h"
#include "tutorials/Guide.h"
#include "ui/AudioControll.h"
#include "ui/BackButtonHandler.h"
#include "world/GameManager.h"
#include "world/HeadUp.h"
#include "world/MapManager.h"
#include "world/ScreenFade.h"
#include "world/isBird_Action.h"
#include "world/isPlayerState.h"

namespace {

void arriveAtHome() {
    hub().Player_isMe->object().show();
    hub().Player_Bird->object().show();
    hub().MM->HouseFirstSetting();
    hub().pets->PlayerPetSetting();
    HeadUp::home.show();
    hub().MoneyCont->MoneyTextControll();
    hub().needs->isStateBarSetting();
    hub().calendar->VacationIconSetting();
    hub()._audio->SoundSetting(2);
}

// The guide shows the head-up display piece by piece.
Routine firstDay() {
    hub().quests->SaveCurrentTime();
    for (auto& group : {hub().UI_Top_Left, hub().UI_Top_icon_Energy, hub().UI_Top_icon_Hungry, hub().UI_Top_icon_Fun,
                        hub().UI_Top_icon_Clean})
        group->hide();
    for (auto& icon : hub().UI_Bot_iconObj) icon->hide();
    hub().Player_Bird->BirdStop = false;
    NewGameSetting();
    hub().MoneyCont->MoneyTextControll();
    hub().needs->isStateBarSetting();
    hub().calendar->WeekTextsetting();
    Object& room = hub().MM->NowRoom_->object();
    room.hide();
    co_await seconds(2);
    room.show();
    co_await hub().tutorials->Cor_TutoRoomSetting(0);
    co_await hub().Panel_Black->FadeOut();
}

// The phone lies open at the notice board, as soon as it has one. The back key belongs to the home behind it.
void showNews() {
    constexpr int noticeBoard = 12;
    PhoneControll& phone = *hub().PC_;
    if (!phone.apps.find(noticeBoard)) return;
    phone.object().show();
    phone.StartPhone = true;
    phone.btn_GoApp(noticeBoard);
    BackButtonHandler::currentState = BackButtonHandler::MainScreen;
}

// Whoever was away for days finds a present, the larger the longer it was.
void welcomeBack(int days) {
    constexpr std::pair<int, int> presents[]{{30, 22}, {14, 21}, {7, 20}, {3, 19}};
    for (auto [least, notice] : presents)
        if (days >= least) return hub().notice->NomalNoticeSetting(notice, T::S(443));
}

bool awayForVacation() {
    const auto& player = DataManager::Instance().Characterdata;
    constexpr int farm = 1;
    return player.VacationSelect && player.isVacation == farm && !player.FarmFinish;
}

Routine usualDay() {
    hub().calendar->VacationCheck();
    hub().calendar->EveryDayCheck();
    hub().tutorials->remind();
    hub().UI_Top_Left->show();
    hub().Trs_TalkNotice->show();
    showNews();
    hub().calendar->WeekTextsetting();
    hub().sky->TileSetting();
    hub().buffs->FishBuffCheck();
    welcomeBack(hub().Playtime_->daysPassed);

    if (awayForVacation()) {
        GameManager::GM_->UseFur = false;
        hub().MM->VillageCheck(30001);
    } else {
        co_await hub().Panel_Black->FadeOut();
        GameManager::GM_->UseFur = false;
        GameManager::GM_->MovingSetting();
        hub()._cockroach->CocStartSetting();
        hub().calendar->HollidaySetting();
    }
    hub().Player_Bird->object().show();
    hub().Player_Bird->object().setPosition(hub().Player_isMe->object().position() + Vec2{0, 2});
    const bool present = hub().notice->object().shown();  // which no bad news may cover
    if (!present && !PlayTimeControll::NetworkCheck())
        hub().notice->NomalNoticeSetting(NoticeDialog::message, T::S(278) + "\n\n" + T::S(279));
}

}  // namespace

Routine enterGame() {
    arriveAtHome();
    if (!DataManager::Instance().Tutodata.FirstDone) {
        co_await firstDay();
        co_return;
    }
    hub()._admanager->StartSetting();
    if (guide().on(Event::Started)) co_await hub().Panel_Black->FadeOut();
    else co_await usualDay();
}
