/*
 * Leads the player from the exam button to the report card. ExamSetting() swaps the bottom buttons
 * while an exam is due, Btn_Exam() travels to the hall, and takeExam() plays the exam there, goes
 * home and lets the phone ring. underWay spans the whole way from Btn_Exam() to ExamFinish() and
 * keeps ExamSetting() from touching the buttons in between.
 */
#include "university/exams/Exams.h"

#include "creatures/critters/Cockroach.h"
#include "data/texts/T.h"
#include "engine/scene/Templates.h"
#include "engine/scene/Tween.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Level.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Acting.h"
#include "hub/floor/Sounds.h"
#include "life/Calendar.h"
#include "life/sky/SkyControll.h"
#include "life/week/StatuControll.h"
#include "phone/PhoneControll.h"
#include "phone/messages/Messages.h"
#include "ui/scenes/CStringAni.h"
#include "ui/scenes/ScreenFade.h"
#include "university/exams/SemesterRules.h"
#include "world/player/GameManager.h"
#include "world/player/isPlayerState.h"
#include "world/travel/HeadUp.h"
#include "world/travel/MapManager.h"
#include "world/travel/Place.h"

void Exams::created() {
    UI_Bot_ExamBar = templates().create("university/exam-bar", layer("hud"));
    bar = UI_Bot_ExamBar->find("Bar_Exam")->get<Level>();
}

// It can be slept through: once the month's bills are here, it is too late.
bool Exams::due() const {
    return hub().calendar->examWeek() && !hub().calendar->examFinished() && !hub().Statu_->monthEnds();
}

void Exams::ExamSetting() {
    const bool waits = due();
    // When no exam is due and its button is not up either, there is nothing to take back, and the
    // other buttons stay as they are.
    if (underWay || (!waits && !hub().UI_Bot_iconExam->shownSelf())) return;
    hub().UI_Bot_iconExam->setShown(waits);
    for (auto& button : hub().UI_Bot_iconObj) button->setShown(!waits);
    hub().UI_Bot_PhonePivot->setShown(!waits);
}

void Exams::Btn_Exam() {
    sfx(Sfx::Click);
    // Set before the journey, so that an ExamSetting() on the way cannot bring the exam button
    // back while the exam is still due.
    underWay = true;
    hub().UI_Bot_iconExam->hide();
    travelTo(PlaceId::ExamHall);
}

void Exams::sit() { start(hub().Panel_Black->guard(takeExam())); }

Routine Exams::takeExam() {
    using enum CStringAni::Remark;
    GameManager::GM_->UseFur = true;
    music(Music::Adventure);
    // Awaited, so the pose and the first remark come only when the player is at the seat.
    co_await GameManager::GM_->MoveTargetPos(hub().MM->NowPlace_->cell("ExamSeat"));
    hub().Player_isMe->AnimSetting(Stance::BusyTurnedAway);
    hub().CString_->StartAlbaTextCoroutine(T::S(221), Still);  // “Deep breath. Here comes the exam.”
    co_await seconds(2);
    hub().CString_->StartAlbaTextCoroutine(T::W(339), Busy);  // “Taking the exam”
    co_await ExamBarSetting(10);
    hub().CString_->StartAlbaTextCoroutine(T::S(222), Still);  // “Pencils down!”
    co_await seconds(2);
    co_await goHome();
    // closeSemester is handed over and not called here, because the report card still reads the
    // scores and the slot of the running semester.
    hub().PC_->ring(Call::ReportCard, closeSemester);
}

Routine Exams::ExamBarSetting(double length) {
    // Emptied before it is shown, as it is still full from the last exam.
    bar->part = 0;
    UI_Bot_ExamBar->show();
    sfx(Sfx::Working);
    co_await tween(object()).number(0, 1, length, [this](float part) { bar->part = part; });
    sfx(Sfx::Harp);
    UI_Bot_ExamBar->hide();
}

// To wait for the phone, and do nothing else
Routine Exams::goHome() {
    // All that changes the scene happens between the two fades, where the jump from hall to home
    // is not seen.
    co_await toBlack();
    music(Music::Stroll);
    hub().CString_->object().hide();
    hub().MM->showHome();
    hub().MM->clear();
    hub().Player_isMe->MyMode = isPlayerState::Home;
    GameManager::GM_->UseFur = true;
    co_await fromBlack();
    hub()._cockroach->CocStartSetting();
}

// Gives back what the exam had taken: ExamSetting() may act again, and UseFur, true since
// takeExam() began, is cleared.
void Exams::ExamFinish() {
    underWay = false;
    HeadUp::home.show();
    hub().sky->SkyCheck();
    hub().messages->MessageCount();
    GameManager::GM_->UseFur = false;
    GameManager::GM_->Statu_MovingSetting();
}
