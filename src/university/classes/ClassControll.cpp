/*
 * Runs a class from the choice of a lesson to the way home. Btn_GoClass2 stores the lesson, fills
 * the bar and travels; the place then calls enterRoom and attend, which starts ClassCor. That
 * routine goes through the hours, counting good and bad ones in tries, and ends by booking the
 * class and opening the result panel. ClassFinish follows the panel and plays the way out. The
 * lesson is shared by all these steps and must stay unchanged until packUp has read it.
 */
#include "university/classes/ClassControll.h"

#include "data/save/DataManager.h"
#include "data/texts/Labels.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Image.h"
#include "engine/ui/Level.h"
#include "engine/ui/Text.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Acting.h"
#include "hub/floor/Places.h"
#include "hub/floor/Rewards.h"
#include "hub/hud/BonusBadges.h"
#include "life/Calendar.h"
#include "ui/effects/AudioControll.h"
#include "ui/effects/Movements.h"
#include "ui/scenes/CStringAni.h"
#include "ui/scenes/ScreenFade.h"
#include "ui/scenes/Stage.h"
#include "university/Subjects.h"
#include "university/classes/Class_L.h"
#include "university/classes/ClassmateScenes.h"
#include "world/player/GameManager.h"
#include "world/player/isPlayerState.h"
#include "world/travel/HeadUp.h"
#include "world/travel/MapManager.h"

namespace {

// For use after arriving in a classroom: the pointer is followed without a check, and the callers
// here all run after the journey.
Class_L& room() { return *hub().MM->_class_L; }

std::string remarkOn(int subject, bool goodHour) {
    using Row = ClassTableData;
    constexpr std::array good{&Row::Suc1, &Row::Suc2, &Row::Suc3, &Row::Suc4};
    constexpr std::array bad{&Row::Fail1, &Row::Fail2, &Row::Fail3, &Row::Fail4};
    // The school year picks the column: a good hour in year 3 reads Suc3. The language then picks
    // the text within it.
    const auto line = (goodHour ? good : bad).at(hub().calendar->isNowGrade - 1);
    return (TextSetting::ClassInfo.at(subject).*line)[TextSetting::Langint];
}

std::string feeText(double fee) { return "<color=#654CE3>▼</color> " + moneyText(fee); }
std::string gainText(double score) { return "<color=#FF0000>▲</color> " + pointsText(score); }

}  // namespace

void ClassControll::created() {
    UI_Bot_ClassBar = templates().create("university/class-bar", layer("hud"));
    Binder b(*this, *UI_Bot_ClassBar);
    b("text_Class", text_Class);
    b("text_ClassP_Star", text_ClassP_Star);
    b("Text_Class", Text_Class);
    b("Bar_Class", Bar_Class);
    b("Icon_class", Icon_class);
    // The same element is bound twice, once as the picture that shows the subject and once for the
    // firework effect on it.
    b("Icon_class", ExImageBar);
    b("Icon_StarUp", Icon_StarUp);
    b("BuffList", badges);
}

void ClassControll::Btn_GoClass2(const Lesson& chosen) {
    // The four names follow one another in the word table, so subject 2 reads word 680.
    constexpr int firstCollege = 678;  // a word
    lesson = chosen;
    begin(BonusKind::ClassStars, *text_ClassP_Star);
    text_Class->set(T::W(firstCollege + chosen.subject));
    Icon_class->show("IconSprite", subjectRow(lesson.subject).icon);
    // Stars that come from endings alone don't light the icon. If the sum is 30 and endings give
    // all 30, it stays hidden; at 50 it shows.
    Icon_StarUp->setShown(bonus(BonusKind::ClassStars).sum > bonus(BonusKind::ClassStars).from(BonusSource::Endings));
    badges->show(BonusBadges::Work::Class);
    showProgress();
    // The lesson must be stored before this, since arranging the room and starting the class both
    // read it.
    hub().MM->VillageCheck(classroomOf(lesson.subject));
    // Kept until packUp, which passes the opposite on to afterClass.
    guided = guide().on(Event::ClassBegan, lesson.subject);
}

void ClassControll::enterRoom() {
    GameManager::GM_->UseFur = true;
    room().ClassFirstSetting(lesson.subject);
}

void ClassControll::attend() { start(ClassCor()); }

void ClassControll::showProgress() {
    // The points of the running class are added to the saved score as a preview, so letter and bar
    // move with each hour before anything is booked.
    const float semester = semesterScore(saved().GradeData) + static_cast<float>(GetScore());
    Text_Class[0]->set(hoursText(hoursDone(), lesson.hours));
    Text_Class[1]->set("+" + pointsText(GetScore()));
    Text_Class[2]->set(expectedGrade(semester));
    Bar_Class[0]->part = static_cast<float>(hoursDone()) / static_cast<float>(lesson.hours);
    Bar_Class[1]->part = shareOfFullScore(semester);
}

// Nothing ends a class early.
Routine ClassControll::ClassCor() {
    // Working speed shortens the waits: at speed 2 a beat is 0.5, so the opening takes 1.5 seconds
    // and each hour 1.
    const double beat = 1 / workSpeed(BonusKind::ClassSpeed);
    music(Music::Adventure);
    co_await room().StartMotion();
    hub().CString_->StartAlbaTextCoroutine(T::S(36), CStringAni::Remark::Still);  // “Class is about to start.”
    UI_Bot_ClassBar->show();
    co_await seconds(3 * beat);
    while (hoursDone() < lesson.hours) {
        attendAnHour();
        // The pause follows the hour, so the last one can also be seen before the panel opens.
        co_await seconds(2 * beat);
    }
    ClassPanelOn();
}

// With nothing left of any need, nothing sticks.
void ClassControll::attendAnHour() {
    // Judged before the drain below, so the hour that uses up the last of the needs still counts
    // as good.
    const bool good = !allNeedsEmpty();
    room().playAnHour(good);
    hub().CString_->StartAlbaTextCoroutine(remarkOn(lesson.subject, good), CStringAni::Remark::Busy);
    ++(good ? tries.good : tries.bad);
    if (good) {
        hub()._audio->BotUISetting(Sfx::Pling);
        ExImageBar->CreateFireworkEffect();
    }
    // Has to come after the count, or the bar would lag an hour behind.
    showProgress();
    drain({3, 5, 1, static_cast<float>(lesson.energy)});
}

void ClassControll::ClassPanelOn() {
    Result result = finish(ResultKind::Class);
    hub().Player_isMe->MyMode = isPlayerState::Outdoors;
    hub().CString_->object().hide();
    UI_Bot_ClassBar->hide();
    result.lines.push_back({Icon::Money, static_cast<double>(lesson.fee()), feeText});
    result.gain = {subjectRow(lesson.subject).icon, static_cast<double>(GetScore()), gainText};
    keepStars();
    // Only the good hours are handed over for booking. This happens before the panel opens, so the
    // class is already settled while the player reads the result.
    bookClass(lesson, tries.good);
    hub().Panel_Result->open(result);
}

void ClassControll::ClassFinish() {
    // The sound depends on what showStars returns: coins if true, a plain click if not.
    sfx(showStars() ? Sfx::Coins : Sfx::Click);
    stage().play(packUp());
}

Routine ClassControll::packUp() {
    // The screen turns black first, so the head-up display changes out of sight. The scene after
    // class is awaited in full before the way home starts.
    co_await toBlack();
    HeadUp::nothing.show();
    co_await afterClass(lesson.subject, !guided);
    co_await wayHome(Music::Stroll, Event::ClassLeft);
}
