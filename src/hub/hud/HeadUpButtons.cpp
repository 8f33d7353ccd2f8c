/*
 * Connects the buttons of the hud layer with the windows they lead to. Most handlers first look
 * whether their window is shown and hide it if so; otherwise they open it and have it filled.
 * Windows that go through open() are also held with a state for the back key while the player
 * rests. The university and the job list warn of low needs on opening, unless the guide is at
 * work.
 */
#include "hub/hud/HeadUpButtons.h"

#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Canvas.h"
#include "home/bag/NewCosInven.h"
#include "hub/ControllCenter.h"
#include "hub/Guide.h"
#include "hub/floor/OpenWindow.h"
#include "hub/floor/Sounds.h"
#include "hub/floor/Telling.h"
#include "hub/floor/Windows.h"
#include "hub/hud/NeedBars.h"
#include "jobs/list/AlbaControll2.h"
#include "life/Calendar.h"
#include "life/Skills.h"
#include "life/skillup/SpecUpControll.h"
#include "phone/PhoneControll.h"
#include "ui/dialogs/GetPanel.h"
#include "ui/dialogs/TrsBG.h"
#include "university/classes/UniversityControll.h"
#include "university/exams/Exams.h"

namespace {

void open(Object& window, BackKey state) {
    window.show();
    OpenWindow::hold(window, state, OpenWindow::Player::Rests);
}

// Names just the first need that is low. The needs from 0 to 2 lead to the sentences 30 to 32.
void warnOfNeeds() {
    if (const auto need = NeedBars::firstLowNeed()) refuse(T::S(30 + *need));
}

}  // namespace

void HeadUpButtons::created() {
    Binder b(*this, layer("hud"));
    b("UI_Bot_iconObj0", [this] { Btn_NewInvenOpen(NewCosInven::ItemPanel); });
    b("UI_Bot_iconObj1", [this] { Btn_NewInvenOpen(NewCosInven::PetPanel); });
    b("UI_Bot_iconObj2", [this] { Btn_NewInvenOpen(NewCosInven::CostumePanel); });
    b("UI_Bot_iconObj3", &HeadUpButtons::Btn_InfoOpen);
    // A lambda, because a pointer to the method would lose the default argument.
    b("UI_Bot_iconObj4", [this] { Btn_GoUniversity(); });
    b("UI_Bot_iconObj5", &HeadUpButtons::Btn_GoAlba2);
    b("UI_Bot_iconObj6", &HeadUpButtons::Btn_OpenSpecUp);
    b("UI_Bot_iconObj7", &HeadUpButtons::Btn_QuestOpen);
    b("UI_Bot_iconOutQuest", &HeadUpButtons::Btn_QuestOpen);
    b("Btn_Craze", [] { toast(crazeText()); });
    b("Btn_BirdSetting", &HeadUpButtons::Btn_BirdSetting);
    b("UI_Bot_PhoneButton", &HeadUpButtons::Btn_OpenPhone);
    b("UI_Bot_PhoneDummy", &HeadUpButtons::Btn_OpenDummyPhone);
    b("UI_Bot_iconExam", [] { hub().exams->Btn_Exam(); });
}

void HeadUpButtons::Btn_OpenSpecUp() {
    Object& window = hub().SpecUp_->object();
    window.setShown(!window.shown());
}

void HeadUpButtons::Btn_OpenPhone() {
    Object& phone = hub().PC_->object();
    if (phone.shown()) return phone.hide();
    open(phone, BackKey::Phone);
    hub().PC_->PhoneFirstSetting();
}

void HeadUpButtons::Btn_OpenDummyPhone() {
    Object& phone = hub().PC_->object();
    if (phone.shown()) return phone.hide();
    // Comes after the check for an open phone, so the phone can still be put away when it has
    // stopped ringing.
    if (!hub().PC_->rings()) return;
    open(phone, BackKey::Phone);
    hub().PC_->DummyPhoneFirstSetting();
}

void HeadUpButtons::Btn_GoUniversity(std::optional<int> only) {
    Object& menu = hub().Uni_->object();
    const Calendar& date = *hub().calendar;
    // Checked before anything else: in vacations and exam weeks the button neither opens nor
    // closes the menu, and there is no click.
    if (date.vacation() || date.examWeek()) return refuse(T::S(542));  // “The university is closed right now.”
    sfx(Sfx::Click);
    if (menu.shown()) return menu.hide();
    open(menu, BackKey::UniversityMenu);
    // The guide's answer is needed twice: it holds back the warnings, and the menu is told of it.
    const bool guided = guide().on(Event::UniversityOpened);
    if (!guided) {
        // Low energy goes first and is the only warning then; the other needs are looked at only
        // from 60 upwards.
        if (saved().StatData.isEnergy < 60)
            refuse(fill(T::S(1), {{"item",        // “{item} is running low.”
                                   T::W(35)}}));  // “Energy”
        else warnOfNeeds();
    }
    hub().Uni_->open(only, guided);
}

void HeadUpButtons::Btn_GoAlba2() {
    Object& list = hub().Alba2_->object();
    sfx(Sfx::Click);
    if (list.shown()) return list.hide();
    open(list, BackKey::JobList);
    // The guide hears of the opening in any case; the warning follows only when it has nothing to
    // say.
    if (!guide().on(Event::JobsOpened)) warnOfNeeds();
}

void HeadUpButtons::Btn_InfoOpen() {
    openPopup(Popup::Info);
    // The popup window is shared, so the back key state tells info and quests apart.
    open(hub()._trsBG->object(), BackKey::InfoWindow);
    guide().on(Event::InfoOpened);
}

void HeadUpButtons::Btn_QuestOpen() {
    openPopup(Popup::Quests);
    open(hub()._trsBG->object(), BackKey::QuestWindow);
}

void HeadUpButtons::Btn_BirdSetting() {
    sfx(Sfx::Click);
    hub()._getpanel->GetPanelSetting(ChooserKind::BirdLook);
}

void HeadUpButtons::Btn_NewInvenOpen(int panel) {
    NewCosInven& bag = *hub().inventory;
    // The three bag buttons share one window. With the items open, the button for pets closes the
    // bag instead of changing the panel.
    if (bag.object().shown()) return bag.Panel_Exit();
    sfx(Sfx::Click);
    bag.open(panel);
}
