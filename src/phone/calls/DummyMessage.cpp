/*
 * One screen for two kinds of message, chosen by _DummyKind before it is shown. The letter starts
 * typing at once, while the campus board opens on a tab and changes pages through TapSetting. Each
 * change of page passes through SetTapOnly, which stops the old typing and hides the OK button
 * before new text begins. That button comes back only when a text has been typed to its end.
 */
#include "phone/calls/DummyMessage.h"

#include "creatures/critters/Santa.h"
#include "data/save/DataManager.h"
#include "data/tables/Year.h"
#include "data/texts/T.h"
#include "engine/base/Format.h"
#include "engine/base/OnExit.h"
#include "engine/scene/Binder.h"
#include "engine/text/TextLayout.h"
#include "engine/ui/Box.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "hub/ControllCenter.h"
#include "hub/Guide.h"
#include "hub/floor/Sounds.h"
#include "hub/floor/Telling.h"
#include "hub/floor/Things.h"
#include "life/Calendar.h"
#include "phone/PhoneControll.h"
#include "university/clubs/ClubTexts.h"
#include "university/clubs/SmallTalkManager.h"
#include "world/travel/Travel.h"

namespace {

// March decides three things: which tab the board opens on, what the notice says, and whether its
// button appears.
bool clubsRecruit() { return hub().calendar->isNowMonth == Month::March; }

// Has no end of its own: it plays a key sound every 0.12 seconds, about eight a second, until
// whoever started it stops it.
Routine clatter() {
    constexpr double stroke = 0.12;
    for (;;) {
        sfx(Sfx::Typing);
        co_await seconds(stroke);
    }
}

}  // namespace

void DummyMessage::bind(Binder& b) {
    b("TapObj", TapObj);
    b("STalkmanager", STalkmanager);
    b("Img_menu", Img_menu);
    b("text_messageT", text_messageT);
    b("text_SendMan", text_SendMan);
    b("txt_message", txt_message);
    b("text_BtnOK", text_BtnOK);
    b("img_Icon", img_Icon);
    b("MenuObj", MenuObj);
    b("STalkDot", STalkDot);
    b("Btn_OK", Btn_OK, &DummyMessage::Btn_DummyMessageOK);
    b("Btn_back", Btn_back, [this] { TapSetting(SmallTalks); });
    // The number in the name is the page's value, so Img_menu0 is Notice and Img_menu2 is Events.
    // OneSmallTalk has no tab, as it is reached from within the small talks.
    for (const Page tab : {Notice, SmallTalks, Events})
        b("Img_menu" + std::to_string(tab), [this, tab] {
            sfx(Sfx::Click);
            EveryMenu(tab);
        });
}

void DummyMessage::shown() {
    const bool letter = _DummyKind == Letter;
    text_messageT->set(T::W(letter ? 128 : 609));  // “Dandelby University” “Campus Board”
    img_Icon->show(letter ? "icons/school" : "icons/megaphone");
    if (!letter) return EveryMenu(clubsRecruit() ? Notice : SmallTalks);

    // The letter shares the Notice page but goes around TapSetting, which would start the student
    // council's notice instead.
    SetTapOnly(Notice);
    typing = start(Cor_DummyMessage());
}

// The campus board has this button only while the clubs recruit: it leads to their stands.
void DummyMessage::Btn_DummyMessageOK() {
    sfx(Sfx::Click);
    // The letter's button only ends the fanfare and tells the guide; the trip below belongs to the
    // campus board.
    if (_DummyKind == Letter) {
        hub().Fanfare->hide();
        guide().on(Event::HomeMessageRead);
        return;
    }
    sendSantaAway();
    hub().PC_->object().hide();
    hub().travel->Btn_Go20000Road();
}

void DummyMessage::EveryMenu(Page tab) {
    // Refused before anything is touched, so the tab and page that were open stay as they are.
    if (tab == Events) return refuse(T::W(296));  // “Not available yet”
    for (int one = 0; one < std::ssize(Img_menu); ++one) Img_menu[one]->wear("chosen", one == tab);
    TapSetting(tab);
}

void DummyMessage::TapSetting(Page shown) {
    // This has to come first: it stops the running text. After readNotice() it would cut off the
    // typing that had just begun.
    SetTapOnly(shown);
    if (shown == SmallTalks) STalkmanager->STalkFirstSetting();
    if (shown == Notice) readNotice();
}

void DummyMessage::SetTapOnly(Page shown) {
    typing.stop();
    Btn_OK->hide();
    // TapObj is indexed by Page, so the order of the bound objects has to match the enum.
    for (int one = 0; one < std::ssize(TapObj); ++one) TapObj[one]->setShown(one == shown);
    // Inside a single small talk the back button takes the place of the tabs. The letter has
    // neither.
    MenuObj->setShown(_DummyKind == CampusBoard && shown != OneSmallTalk);
    Btn_back->setShown(shown == OneSmallTalk);
    StalkDotSetting();
}

void DummyMessage::StalkDotSetting() { STalkDot->setShown(SmallTalkManager::waits()); }

void DummyMessage::readNotice() {
    // In March, opening the notice records the current year. This is done before EveryDayCheck(),
    // so that call already finds the new value.
    if (clubsRecruit()) hub().calendar->everydayCheckYear = hub().calendar->isNowYear;
    hub().calendar->EveryDayCheck();
    typing = start(Cor_EveyDayMessage());
}

// The four texts are joined with blank lines first, and the name is then filled into the whole. At
// 20 letters a second, a letter of 200 takes ten seconds; the button and the fanfare wait for
// that.
Routine DummyMessage::Cor_DummyMessage() {
    const std::string letter = format("{0}\n\n{1}\n\n{2}\n\n{3}", T::S(41),  // “Dear {name},”
                                      T::S(42),   // “Congratulations! Your application made the whole office smile.”
                                      T::S(43),   // “A desk, a locker and far too many books are waiting for you.”
                                      T::S(44));  // “See you in spring. Bring a pen!”
    // “Dandelby University”
    co_await PlayTextAnimation(128, fill(letter, {{"name", asName(saved().Characterdata.Me_Name)}}), 20);
    text_BtnOK->set(T::S(45));  // “I'm in!”
    Btn_OK->show();
    hub().Fanfare->show();
    sfx(Sfx::Fanfare);
}

Routine DummyMessage::Cor_EveyDayMessage() {
    std::string notice = T::S2(clubsRecruit() ? 32 : 38);  // “A new school year! Clubs are looking for members:”
    // The list of clubs is added only in March; in other months the notice is a single text
    // without a button.
    if (clubsRecruit()) {
        notice += "\n";
        for (const int club : {Club::Pets, Club::Mystery, Club::Skill, Club::Screen, Club::Stocks, Club::Alchemy})
            notice += "\n" + clubName(club);
    }
    co_await PlayTextAnimation(610, notice, 100);  // “Student Council”
    text_BtnOK->set(T::W(1410));                   // “Go to University”
    Btn_OK->setShown(clubsRecruit());
}

// The text is taken by value because the routine outlives the call that created it, and a
// reference could point to a string that is gone.
Routine DummyMessage::PlayTextAnimation(int sender, std::string text, double lettersPerSecond) {
    text_SendMan->set(T::W(sender));
    txt_message->set(std::move(text));
    // Bound to this routine's scope, so the clatter ends with the typing, even if the routine is
    // dropped halfway because the player changes the page.
    const OnExit quiet([keys = start(clatter())]() mutable { keys.stop(); });
    co_await txt_message->typeOut(lettersPerSecond);
}
