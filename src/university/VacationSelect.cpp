/*
 * Leads the player through choosing a holiday plan and applies what was chosen. The first page
 * offers the plans, the second explains the one tapped, and _nownum carries the choice from there
 * to the confirming tap. Work and farm are then applied directly, while rest asks for a rewarded
 * video and is applied by OK_2. All three end in settleOn, which records the plan and closes the
 * popup.
 */
#include "university/VacationSelect.h"

#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "farm/EggPrice.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Places.h"
#include "hub/floor/Rewards.h"
#include "hub/floor/Sounds.h"
#include "hub/floor/Windows.h"
#include "hub/hud/NeedBars.h"
#include "life/Calendar.h"
#include "online/AdManager.h"
#include "phone/PhoneControll.h"

namespace {

// Used for the text on the farm page as well as for the boost itself, so the promise and the
// effect stay equal.
constexpr int longerEggRush = 30;  // seconds
constexpr int weeksOfRest = 7, pointsOfRest = 100;

// Indexed by the Vacation constants, so the rows must keep their order.
constexpr struct {
    int word, sentence, emblem;
} plans[]{{343, 346, 15}, {344, 347, 123}, {348, 348, 58}};

bool isSummer() { return hub().calendar->isNowSemester == 1; }

// The texts mark a line break with @.
std::string withLineBreaks(std::string text) {
    std::ranges::replace(text, '@', '\n');
    return text;
}

}  // namespace

void VacationSelect::bind(Binder& b) {
    b("UI", UI);
    b("UI1EX", UI1EX);
    b("BuffList", BuffList);
    b("text_Title", text_Title);
    b("text_UI1_Ex", text_UI1_Ex);
    b("text_Bonus", text_Bonus);
    b("Btn0_Buff", Btn0_Buff);
    b("Btn1_Buff", Btn1_Buff);
    b("Btn2_Buff", Btn2_Buff);
    b("Img_Icon", Img_Icon);
    b("Img_buffIcon", Img_buffIcon);
    // The plan is captured by value, because the loop variable is gone by the time a button is
    // tapped.
    for (int plan : {Vacation::Work, Vacation::Farm, Vacation::Rest})
        b("Btn_Tap" + std::to_string(plan), [this, plan] { Btn_Tap(plan); });
    b("Btn_Back_UI0", &VacationSelect::Btn_Back_UI0);
    b("Real_Tap", &VacationSelect::Real_Tap);
}

void VacationSelect::shown() {
    // Goes back to the choice of plans, whichever page was open when the popup was last closed.
    Btn_Back_UI0();
    sfxAlone(Sfx::Fanfare);
}

void VacationSelect::Btn_Back_UI0() {
    constexpr int beach = 54, snow = 55;  // emblems
    sfx(Sfx::Click);
    UI[0]->show();
    UI[1]->hide();
    text_Title->set(T::S(isSummer() ? 260 : 261));  // “Summer holiday! What's the plan?” “Winter holiday! What's...”
    Img_Icon->show("HouseIconSprite", isSummer() ? beach : snow);
}

void VacationSelect::Btn_Tap(int plan) {
    sfx(Sfx::Click);
    // Real_Tap and Btn_AdsTap2 read the plan from here, so it has to follow the page on display.
    _nownum = plan;
    UI[0]->hide();
    UI[1]->show();
    for (int one : {Vacation::Work, Vacation::Farm, Vacation::Rest}) UI1EX[one]->setShown(one == plan);
    text_Title->set(T::W(plans[plan].word));
    text_UI1_Ex->set(withLineBreaks(T::S(plans[plan].sentence)));
    Img_Icon->show("HouseIconSprite", plans[plan].emblem);
    // Hidden for every plan first; only showFarm brings it back, and only when pets raise the
    // price. Otherwise it would linger after switching from the farm to another page.
    BuffList[0]->hide();
    plan == Vacation::Work ? showWork() : plan == Vacation::Farm ? showFarm() : showRest();
}

void VacationSelect::showWork() {
    const std::string doublePay = T::W(292) + " +100%";  // “Job pay”
    Img_buffIcon->show("IconSprite", isSummer() ? Icon::Summer : Icon::Winter);
    Btn0_Buff[0]->set(T::W(isSummer() ? 287 : 288));  // “Summer Holiday!” “Winter Holiday!”
    Btn0_Buff[1]->set(doublePay);
    text_Bonus->set(format(T::W(345), doublePay));  // “{0}”
}

void VacationSelect::showFarm() {
    const EggPrice egg = eggPrice();
    // The first line shows hearts times the price per heart, the second the price of an egg with
    // the pets' share included.
    Btn1_Buff[0]->set(format("♥{0:n0} × {1}", egg.hearts, moneyText(EggPrice::perHeart)));
    Btn1_Buff[1]->set(format(T::W(346), moneyText(static_cast<double>(egg.withPets()))));  // “{0} per egg”
    text_Bonus->set(format(T::W(345), format("+{0}{1}", longerEggRush, T::W(329))));       // “{0}” “s”
    BuffList[0]->setShown(egg.petPercent > 0);
}

void VacationSelect::showRest() {
    Btn2_Buff[0]->set(format("{0} +{1}", T::W(335), pointsOfRest));  // “Class score”
    Btn2_Buff[1]->set(T::W(382));                                    // “Skips 7 weeks”
    text_Bonus->set(T::W(82));                                       // “Bonus”
}

void VacationSelect::Real_Tap() {
    // Only the video is requested here. No week passes and no plan is recorded until OK_2 is
    // called.
    if (_nownum == Vacation::Rest) hub()._admanager->ShowRewardedVideoButtonClicked(AdKind::VacationRest);
    else Btn_AdsTap2();
}

void VacationSelect::Btn_AdsTap2() {
    // The open page decides. With the rest page open neither branch applies, so no plan is settled
    // and the popup stays.
    CharacterData& player = change(saved().Characterdata);
    if (_nownum == Vacation::Work) {
        player.BoostAlba = true;
        settleOn(Vacation::Work);
    } else if (_nownum == Vacation::Farm) {
        player.BoostFarm = longerEggRush;
        player.FarmFinish = false;  // until the eggs are paid, a start leads back to the hens
        // The choice is recorded and the popup closed before the phone is hidden and the journey
        // begins.
        settleOn(Vacation::Farm);
        hub().PC_->object().hide();
        travelTo(PlaceId::EggYard);
    }
}

// The weeks don't turn one by one: the rent of the first month is never asked for.
void VacationSelect::OK_2() {
    CharacterData& player = change(saved().Characterdata);
    // Both week counters move together: from week 24 the holiday leads to week 31, and the total
    // grows by the same 7.
    player.isDay += weeksOfRest;
    player.isDayTotal += weeksOfRest;
    change(saved().GradeData).Score_Free += pointsOfRest;
    change(saved().StatData).isEnergy = 0;
    settleOn(Vacation::Rest);
    // The calendar and the energy display are set last, after the new week and energy have been
    // written.
    hub().calendar->isWeekSetting();
    hub().needs->EnergySetting();
}

// The common end of every plan. Effects that belong to a single plan are the caller's part.
void VacationSelect::settleOn(int plan) {
    CharacterData& player = change(saved().Characterdata);
    player.isVacation = plan;
    player.VacationSelect = true;
    closePopup();
}
