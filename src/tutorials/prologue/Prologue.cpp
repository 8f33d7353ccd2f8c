/*
 * Runs the guided first day as pieces of story joined by events. begin() resets the game and plays
 * the morning; after that, hear() starts the next piece when the class is left and when the last
 * hour of work is done. The last night and the skip button are the two ways out, and both pass
 * through finish(), which also stops the listening.
 */
#include "tutorials/prologue/Prologue.h"

#include "data/save/DataManager.h"
#include "economy/MoneyControll.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Canvas.h"
#include "home/RoomControll.h"
#include "hub/floor/Day.h"
#include "hub/floor/Telling.h"
#include "hub/hud/NeedBars.h"
#include "hub/start/EnterGame.h"
#include "hub/start/NewGame.h"
#include "life/Calendar.h"
#include "life/sky/SkyControll.h"
#include "phone/PhoneControll.h"
#include "quests/QuestDay.h"
#include "tutorials/Script.h"
#include "tutorials/prologue/Chapters.h"
#include "ui/dialogs/NoticeDialog.h"
#include "ui/scenes/ScreenFade.h"

namespace {

Routine theFirstDay() {
    stage().takePlayer();
    co_await Cor_TutoRoomSetting();
    co_await Cor_TutoParcelSetting();
    co_await Cor_TutoSparrowToSchool();
}

void finish() {
    change(saved().Tutodata).FirstDone = true;
    CStringAni::NowTuto = false;
    // A skip can come while the room scene still keeps some of these hidden.
    for (auto& need :
         {hub().UI_Top_icon_Hungry, hub().UI_Top_icon_Fun, hub().UI_Top_icon_Clean, hub().UI_Top_icon_Energy})
        need->show();
    hub().sky->SkySetting(SkyControll::Day);
}

// The player keeps nothing of the day but the furniture.
Routine TutoDataDelete() {
    const TapBlock leaving;
    co_await toBlack();
    // Read before the reset and written back after fillNeeds(), so neither of them decides the
    // energy the player goes on with.
    const float energy = saved().StatData.isEnergy;
    NewGameSetting();
    fillNeeds();
    saved().StatData.isEnergy = energy;
    setBasicFurniture(1);
    std::ranges::fill(change(saved().GradeData).RegEx, 0);
    std::ranges::fill(change(saved().Albadata).RegEx, 0);
    hub().PC_->object().hide();
    hub().PC_->SortIcons();
    finish();
    co_await enterGame();
}

// The story may have ended by itself while the question stood there.
void skip() {
    if (saved().Tutodata.FirstDone) return;
    stage().end();
    // Started on the hub's object, as the stage has just been ended.
    hub().object().start(hub().Panel_Black->guard(TutoDataDelete()));
}

}  // namespace

void offerSkip() {
    // “Skip the tutorial?” “You'll start playing right away.”
    hub().CString_->onSkip = [] { notice(Notice::SkipTutorial, T::S(207) + "\n" + T::S(208)); };
}

void endPrologue() {
    finish();
    fillNeeds();
    // The last night only lets the counter run down. The saved money is set here, to the same sum
    // whatever was earned, and the text is then brought into line with it.
    change(saved().Goodsdata).Me_isMoney = 2'000'000;
    hub().MoneyCont->MoneyTextControll();
}

void Prologue::created() {
    hub().notice->codes.add(Notice::SkipTutorial, {.ok = skip, .close = [] { sfx(Sfx::Click); }});
    // Once NowTuto is false, hear() isn't called and no event is taken any more.
    guide().listen(*this, [this](Event event, int) { return CStringAni::NowTuto && hear(event); });
}

void Prologue::begin() {
    CStringAni::NowTuto = true;
    stampQuestDay();
    // The reset comes before the room and the displays are refreshed, so that they show the new
    // game's values.
    NewGameSetting();
    hub().MM->NowRoom_->RoomCheck();
    hub().MM->NowRoom_->showFurniture();
    hub().MoneyCont->MoneyTextControll();
    hub().needs->isStateBarSetting();
    hub().calendar->WeekTextsetting();
    stage().play(theFirstDay());
}

// What the features would do next is the story's business now.
bool Prologue::hear(Event event) {
    using enum Event;
    constexpr Event taken[]{PhoneClosed, DrawConfirmed, ClothesDrawn,  InventoryOpened,  ClothesPutOn,
                            Eats,        CardsClosed,   ActivityEnded, UniversityOpened, JobsOpened,
                            ClassBegan,  ClassLeft,     WorkBegan,     LastHourWorked};
    if (event == ClassBegan || event == WorkBegan) showBanner(true);
    if (event == ClassEnded || event == LastHourWorked) showBanner(false);
    if (event == ClassLeft) stage().play(Cor_TutoAlba());
    if (event == LastHourWorked) stage().play(theFirstNight());
    // True for the listed events only. ClassEnded hides the banner but isn't listed, so it is not
    // taken; LastHourWorked hides it, starts the night and is taken.
    return std::ranges::count(taken, event) > 0;
}

void Prologue::showBanner(bool on) {
    // Created at the first call and kept, so the shift shows the same banner as the class.
    if (!QuestPanel) QuestPanel = templates().create("tutorials/banner", layer("hud"));
    QuestPanel->setShown(on);
}
