/*
 * Runs the window where hearts are spent, won by an ad, or left alone for an outing.
 * SpecUpFirstSetting is its resting state, reached on opening and again when a draw is over. From
 * there Btn_SpecUp hands over to the drawing page, the outings go through leave(), and _Exit
 * closes the window. The hearts are read afresh from the saved game several times a second, so
 * nothing here keeps a count of its own.
 */
#include "life/skillup/SpecUpControll.h"

#include "creatures/critters/Santa.h"
#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Scene.h"
#include "engine/ui/Box.h"
#include "engine/ui/Switch.h"
#include "engine/ui/Text.h"
#include "figures/WornLook.h"
#include "hub/ControllCenter.h"
#include "hub/Guide.h"
#include "hub/floor/Cards.h"
#include "hub/floor/Countdown.h"
#include "hub/floor/Day.h"
#include "hub/floor/OpenWindow.h"
#include "hub/floor/Places.h"
#include "hub/floor/Sounds.h"
#include "life/clock/PlayTimeControll.h"
#include "life/clock/Timers.h"
#include "life/skillup/SkillUpDraw.h"
#include "online/AdManager.h"
#include "ui/portraits/isMeState.h"
#include "world/travel/Travel.h"

namespace {

int hearts() { return saved().PlayTimedata.SpecUpHeart; }

std::string nextHeart() {
    if (!online()) return T::W(269);                                               // “Offline”
    if (hearts() >= mostHearts) return format("{0} ({1})", T::W(1031), hearts());  // “MAX”
    // With 250 seconds of progress, 650 are left of the 900.
    return FormatTime(secondsForHeart - saved().PlayTimedata.SpecUpTime);
}

}  // namespace

void SpecUpControll::bind(Binder& b) {
    b("Menu", Menu);
    b("Hearts", Hearts);
    b("Outings", Outings);
    b("Quick", Quick);
    b("Draw", drawing);
    b("_me", _me);
    b("icon_heart", icon_heart);
    b("text_sec", text_sec);
    b("icon_QuickSpecup", icon_QuickSpecup, &SpecUpControll::Btn_QuickSpecupSetting);
    b("Btn_Study", [this] { Btn_SpecUp(Draw::Study); });
    b("Btn_SideJob", [this] { Btn_SpecUp(Draw::Money); });
    b("Btn_Exit", &SpecUpControll::_Exit);
    // Both giving up and accepting a prize end here, and bring the menu back.
    drawing->whenOver = [this] { SpecUpFirstSetting(); };

    Ref<Countdown> freeHeart;
    b("Btn_Ads", freeHeart);
    freeHeart->follow(Timer::FreeHeart, [this] { Ad_HeartGet(); });
    bindOutings(b);
}

void SpecUpControll::bindOutings(Binder& b) {
    // One handler for two buttons: the first opens the outings, the second goes back to the
    // hearts.
    for (const auto& [name, on] : {std::pair{"Btn_Adventure", true}, {"Btn_ClubBack", false}})
        b(name, [this, on] {
            sfx(Sfx::Click);
            showOutings(on);
        });
    // Bound a second time, now for the reference that showOutings needs to show and hide the
    // button.
    b("Btn_ClubBack", Btn_ClubBack);
    b("Btn_GoUniStreet", [this] { leave([] { hub().travel->Btn_Go10000Road(); }); });
    b("Btn_GoUniv", [this] { leave([] { hub().travel->Btn_Go20000Road(); }); });
    b("Btn_GoHometown", [this] { leave([] { travelTo(PlaceId::HometownByRoad); }); });
    b("Btn_GoFarm", [this] { leave([] { travelTo(PlaceId::Farm); }); });
    b("Btn_GoPetPark", [this] { leave([] { travelTo(PlaceId::Park); }); });
    b("Btn_GoAlchemyClub", [this] { Btn_GoClub(0); });

    Ref<Countdown> forest, caves;
    b("Btn_Go30004Road", forest);
    forest->setReadyText("W426");  // “Explore”
    forest->follow(Timer::PetMeadow, [this] { leave([] { hub().travel->Btn_Go30004Road(); }); });
    b("Btn_GoMysteryClub", caves);
    caves->setReadyText("W425");  // “Enter”
    caves->follow(Timer::Cave, [this] { Btn_GoClub(1); });
}

void SpecUpControll::shown() {
    sfx(Sfx::Click);
    OpenWindow::hold(object(), BackKey::SkillUp, OpenWindow::Player::Rests);
    _me->wear(wornLook());
    SpecUpFirstSetting();
}

void SpecUpControll::SpecUpFirstSetting() {
    // Gives the back key its SkillUp meaning, which is _Exit, after a draw had set it to
    // MainScreen.
    OpenWindow::hold(object(), BackKey::SkillUp);
    drawing->object().hide();
    Menu->show();
    showOutings(false);
    icon_QuickSpecup->set(saved().Settingdata.QuickSpecup);
    HeartSetting();
}

// Outings and hearts share the window by turns, and the back button goes with the outings.
void SpecUpControll::showOutings(bool on) {
    for (auto& part : {Outings, Btn_ClubBack}) part->setShown(on);
    for (auto& part : {Hearts, Quick}) part->setShown(!on);
}

// The clock brings hearts, and the network comes and goes, without a word to anybody.
void SpecUpControll::tick() {
    constexpr double interval = 0.25;
    // Measured in real time, so the countdown is also refreshed while game time stands still. A
    // call of HeartSetting from elsewhere puts the next refresh off by a full interval.
    if (scene().clock.real() >= heartsShownAt + interval) HeartSetting();
}

void SpecUpControll::HeartSetting() {
    heartsShownAt = scene().clock.real();
    // The hearts on the button outside this window are brought up to date along with its own.
    hub().Playtime_->SpecUpTextSetting();
    // With two hearts, just the icon at index 2 looks spent.
    for (int heart = 0; heart < mostHearts; ++heart) icon_heart[heart]->wear("spent", heart >= hearts());
    text_sec->set(nextHeart());
}

void SpecUpControll::Btn_SpecUp(Draw draw) {
    // A refusal must come before the menu is hidden, or the player would be left without menu or
    // drawing page.
    if (told(whyNotDraw())) return;
    sfx(Sfx::Click);
    OpenWindow::hold(object(), BackKey::MainScreen);
    Menu->hide();
    drawing->begin(draw);
}

void SpecUpControll::Ad_HeartGet() {
    // GetHeart adds a heart without looking at the limit, so a full row is turned away before the
    // ad.
    if (hearts() >= mostHearts) return tell(T::S(3));  // “That's the limit!”
    sfx(Sfx::Pop);
    hub()._admanager->ShowRewardedVideoButtonClicked(AdKind::SkillUpHeart);
    HeartSetting();
}

// Static, because the ad manager calls it by the kind of ad and not through the window. The wait
// for the next free heart begins with the heart given, not with the tap on the button.
void SpecUpControll::GetHeart() {
    ++change(saved().PlayTimedata).SpecUpHeart;
    startTimer(Timer::FreeHeart);
}

void SpecUpControll::Btn_QuickSpecupSetting() {
    // The switch stays locked while Me_Reg is 0.
    if (saved().Characterdata.Me_Reg == 0) return refuse(T::S2(78));  // “Quick Mode opens after your first ending.”
    bool& quick = change(saved().Settingdata).QuickSpecup;
    quick = !quick;
    icon_QuickSpecup->set(quick);
    sfx(Sfx::Click);
}

void SpecUpControll::Btn_GoClub(int kind) {
    leave([kind] { travelTo(kind == 0 ? PlaceId::AlchemyClub : PlaceId::MysteryClub); });
}

// The way out for all the outings. Unlike _Exit, it neither tells the guide that the window was
// left nor shows the cards.
void SpecUpControll::leave(const std::function<void()>& go) {
    sfx(Sfx::Click);
    go();
    object().hide();
    sendSantaAway();
}

void SpecUpControll::_Exit() {
    object().hide();
    // When the guide answers true, the click and the cards won in the draws are left out here.
    if (guide().on(Event::SelfImprovementLeft)) return;
    sfx(Sfx::Click);
    showCards();
}
