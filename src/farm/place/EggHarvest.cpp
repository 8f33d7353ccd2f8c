/*
 * Runs the egg harvest from its first talk to the journey home. EggGetFirstSetting resets the
 * count and starts the countdown; while _nowplay is set, collected eggs reach count(), which
 * updates the bar. When the time is up, the harvest is booked into the save before the result
 * panel opens, and FarmFinish only shows the money and leaves. EggEX and EggGM must therefore stay
 * unchanged until the panel has been closed.
 */
#include "farm/place/EggHarvest.h"

#include "data/save/DataManager.h"
#include "data/texts/Signs.h"
#include "data/texts/T.h"
#include "economy/MoneyControll.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Level.h"
#include "engine/ui/Text.h"
#include "farm/EggPrice.h"
#include "farm/place/AutoAction.h"
#include "farm/place/Tutorial1.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Acting.h"
#include "hub/floor/Flights.h"
#include "hub/floor/Rewards.h"
#include "hub/floor/Telling.h"
#include "hub/floor/Things.h"
#include "hub/hud/NeedBars.h"
#include "hub/hud/ResultPanel.h"
#include "life/Calendar.h"
#include "tutorials/hometown/Tutorial2.h"
#include "ui/scenes/Stage.h"
#include "ui/scenes/Voices.h"
#include "world/player/GameManager.h"
#include "world/player/isPlayerState.h"
#include "world/travel/MapManager.h"
#include "world/travel/Travel.h"

namespace {

auto& hens() { return hub().MM->_ChickenFarm->Obj_Chicken; }
std::string eggsText(double eggs) { return wholeNumber(eggs) + T::W(167); }

}  // namespace

void EggHarvest::created() {
    Binder b(*this, *hub().Trs_EggList);
    b("UI_Bot_textEggEX", UI_Bot_textEggEX);
    b("UI_Bot_textGM", UI_Bot_textGM);
    b("UI_Bot_textEggTime", UI_Bot_textEggTime);
    b("PosEgg_timebar", PosEgg_timebar);
    b("EggClock", clock);
}

void EggHarvest::EggGetFirstSetting() {
    // On the first visit the talk takes over and calls this method again when it ends.
    if (!saved().Tutodata.Tuto_Farm) return stage().play(Tuto_Farm());
    EggEX = 0;
    // The price is taken once per round, so all its eggs are worth the same.
    EggGM = eggPrice().withPets();
    EggBarSetting();
    hub().Trs_EggList->show();
    start(DecreaseBarOverTime());
}

Routine EggHarvest::Tuto_Farm() {
    hub().Player_isMe->AnimSetting(Stance::Bows);
    co_await say(Voice::Bird, 350,  // “Here we are, the family farm! The hens lay eggs all over the yard.”
                 354,               // “Just walk into an egg to pick it up.”
                 352,               // “Be quick. They don't lie around for long.”
                 351,               // “A golden egg counts as two!”
                 353);              // “And dress well. Nice clothes, better egg prices. Off you go!”
    // Must be set before EggGetFirstSetting is called below, or the talk would start over.
    change(saved().Tutodata).Tuto_Farm = true;
    hub().Player_isMe->stand();
    EggGetFirstSetting();
}

Routine EggHarvest::DecreaseBarOverTime() {
    // Fixed for the whole round, as the bar shows the time left as a share of it: with a boost of
    // 5 it lasts 35 seconds, and at 7 left the bar stands at 0.2.
    const int length = 30 + saved().Characterdata.BoostFarm;
    toast(withSigns(T::W(25), "!!"));  // “Start”
    _nowplay = true;
    for (const auto& hen : hens()) hen->Invoke_Emotion(Icon::WhiteEgg);
    for (int left = length; left > 0; --left) {
        showTime(left, length);
        co_await seconds(1);
    }
    showTime(0, length);
    // From here on the collectors of eggs still lying in the yard refuse them, so the total can't
    // change after it is booked.
    _nowplay = false;
    for (const auto& hen : hens()) {
        hen->Anim_Chicken_Sing();
        hen->EmotionOn(Icon::MusicNotes);
    }
    co_await seconds(1);
    FarmPanelOn();
}

void EggHarvest::showTime(int left, int of) {
    constexpr int soonOver = 10;
    UI_Bot_textEggTime->set(std::to_string(left));
    PosEgg_timebar->part = static_cast<float>(left) / static_cast<float>(of);
    clock->wear("low", left <= soonOver);
}

void EggHarvest::count(Object& egg, bool golden) {
    // A golden egg adds two to the count but flies to the bar as one picture.
    EggEX += golden ? 2 : 1;
    fly(Flight::Egg, golden ? Icon::GoldenEgg : Icon::WhiteEgg, egg, *hub().PosEgg);
    EggBarSetting();
}

void EggHarvest::EggBarSetting() {
    UI_Bot_textEggEX->set(eggsText(EggEX));
    UI_Bot_textGM->set(moneyText(static_cast<double>(harvest())));
}

void EggHarvest::FarmPanelOn() {
    GameManager::GM_->StopCor();
    // Comes before the panel because it also sets the allowance that FarmFinish adds later.
    bookHarvest();
    hub().Panel_Result->open({.kind = ResultKind::Eggs,
                              .lines = {{Icon::WhiteEgg, static_cast<double>(EggEX), eggsText}},
                              .gain = Result::Line{Icon::Money, static_cast<double>(harvest()), moneyText}});
}

// The weeks don't turn one by one: nobody asks for rent.
void EggHarvest::bookHarvest() {
    constexpr int weeks = 7;
    allowance = Tutorial2::allowanceAfter(harvest());  // now: a game that ends on the way doesn't come back to her talk
    hub().MoneyCont->earn(harvest() + allowance);
    // The holiday uses up all energy; leaveForHometown refreshes the energy bar once the screen is
    // black.
    change(saved().StatData).isEnergy = 0;
    CharacterData& player = change(saved().Characterdata);
    player.isDay += weeks;
    player.isDayTotal += weeks;
    player.FarmFinish = true;
}

void EggHarvest::FarmFinish() {
    // Uses the same sum that bookHarvest has already earned, so the amount shown matches the one
    // booked.
    hub().MoneyCont->countMoney(harvest() + allowance);
    flyMoney(*hub().Panel_Result->Trs_money);
    start(leaveForHometown());
}

Routine EggHarvest::leaveForHometown() {
    // The calendar and the energy bar change behind the black screen, before the journey home
    // begins.
    co_await toBlack();
    hub().calendar->isWeekSetting();
    hub().needs->EnergySetting();
    hub().travel->myHomeGo();
}
