/*
 * Plays the report card as one chain of awaited steps. shown() puts everything back to the start
 * and launches SpawnObjects(), which lets each row slide in, has ScoreUp() carry its score to the
 * bar, and then turns to the letter, the scholarship and the exit. The running total belongs to
 * SpawnObjects() and serves the bar and the expected grade; the final letter is asked from
 * semesterLetter() and not worked out from that total.
 */
#include "university/exams/DummyScore.h"

#include "data/save/DataManager.h"
#include "data/texts/Labels.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Tween.h"
#include "engine/ui/Box.h"
#include "engine/ui/Level.h"
#include "engine/ui/Text.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Counting.h"
#include "hub/floor/Flights.h"
#include "hub/floor/Sounds.h"
#include "hub/floor/Things.h"
#include "life/Calendar.h"
#include "phone/PhoneControll.h"
#include "ui/effects/SlideFrom.h"
#include "ui/portraits/HEAD.h"
#include "university/GradeScale.h"
#include "university/Subjects.h"
#include "university/exams/ObjScore.h"
#include "university/exams/SemesterRules.h"

namespace {

constexpr double spawnInterval = 0.5;
// A scholarship is for the following slot, so slot 6 can still earn one for slot 7, but slot 7
// cannot earn any.
constexpr int lastSlot = 7;

// What is still to come keeps its room.
void veil(Object& thing, bool veiled) { thing.get<Box>().opacity = veiled ? 0 : 1; }

Routine MoveObjectToTarget(Ref<Object> row) {
    veil(*row, false);
    co_await slideFrom(250, *row, 0.5);
}

Routine spin(Ref<Object> thing, float from, float to, float turns, double length) {
    // One number from 0 to 1 drives both size and angle. The angle runs down to zero, so the thing
    // always ends upright: 2.5 turns start at 900 degrees and pass 450 halfway.
    co_await tween(*thing).number(0, 1, length, [=](float done) {
        thing->setScale(std::lerp(from, to, done));
        thing->setRotation(360 * turns * (1 - done));
    });
}

}  // namespace

void DummyScore::bind(Binder& b) {
    b("_me", _me);
    b("Text_Name", Text_Name);
    b("Text_Grade", Text_Grade);
    b("List_Score", List_Score);
    b("Bar_Score", Bar_Score);
    b("text_Points", text_Points);
    b("text_TotalScore", text_TotalScore);
    b("text_TotalScore2", text_TotalScore2);
    b("Img_FinalGrade", Img_FinalGrade);
    b("Img_Notuti", Img_Notuti);
    b("text_Notuti", text_Notuti);
    b("Btn_SocreExit", BtnTrs_SocreExit, [] { hub().PC_->_Exit(); });
}

void DummyScore::shown() {
    _me->MyHead();
    Text_Name->setPlain(saved().Characterdata.Me_Name);
    Text_Grade->set(semesterName(currentSemesterSlot()));
    for (int subject = 0; subject < Subject::count; ++subject) {
        // Must come before SpawnObjects() starts, which reads the score from the row. The list
        // needs a row for each subject, as it is indexed unchecked.
        List_Score[subject]->ObjScoreSetting(subject);
        veil(List_Score[subject]->object(), true);
    }
    showTotal(0);
    // Takes back the “coral” that grantScholarship() may have left from an earlier showing.
    Bar_Score->object().get<Box>().set("bar", "hygiene");
    for (auto& later : {Img_FinalGrade, Img_Notuti, BtnTrs_SocreExit}) later->hide();
    text_TotalScore->set("");
    text_Notuti->set("");
    start(SpawnObjects());
}

Routine DummyScore::SpawnObjects() {
    float total = 0;
    co_await seconds(spawnInterval);
    for (int subject = 0; subject < Subject::count; ++subject) {
        const float score = List_Score[subject]->_myScore;
        // Without points, free study stays veiled. This ends the loop and does not just skip a
        // row, so a subject numbered after it would stay out too.
        if (subject == Subject::FreeStudy && score <= 0) break;
        sfx(Sfx::Pop);
        co_await MoveObjectToTarget(List_Score[subject]->object());
        // A score of zero has nothing to fly to the bar, but its row still comes in.
        if (score != 0) co_await ScoreUp(subject, total);
        total += score;
        co_await seconds(spawnInterval);
    }
    co_await ScaleAndRotate();
    if (isTopGrade(semesterLetter()) && currentSemesterSlot() < lastSlot) co_await grantScholarship();
    co_await seconds(1);
    sfx(Sfx::Harp);
    hub().PC_->Btn_Bot->show();
    hub().Fanfare->show();
    // Hidden since shown(), and back only when the whole chain has run.
    BtnTrs_SocreExit->show();
}

Routine DummyScore::ScoreUp(int subject, float before) {
    // Free study brings its own icon, and subjectRow() is not asked for it.
    const int icon = subject == Subject::FreeStudy ? Icon::Medal : subjectRow(subject).icon;
    fly(Flight::Score, icon, *List_Score[subject]->object().find("icon"), Bar_Score->object(), 3);
    co_await seconds(1.5);
    sfx(Sfx::Fanfare);
    // With 40 points before and a score of 15, the bar and the numbers climb from 40 to 55 within
    // a second.
    const float after = before + List_Score[subject]->_myScore;
    co_await tween(object()).number(before, after, 1, [this](float total) { showTotal(total); });
    co_await seconds(0.1);
}

void DummyScore::showTotal(float total) {
    Bar_Score->part = shareOfFullScore(total);
    // Cut off and not rounded, so a point shows only once it is fully reached: 54.9 reads 54.
    text_Points->set(format("{0}<small>/{1}</small>", wholeNumber(std::trunc(total)), wholeNumber(fullScore())));
    text_TotalScore->set(expectedGrade(total));
}

Routine DummyScore::ScaleAndRotate() {
    // The expected grade gives way to the final letter.
    text_TotalScore->set("");
    text_TotalScore2->set(semesterLetter());
    // Shrunk before it is shown, or it would flash up at full size first. It then grows to 1,
    // swells to 1.5 and snaps back.
    Img_FinalGrade->setScale(0);
    Img_FinalGrade->show();
    co_await spin(Img_FinalGrade, 0, 1, 1, 0.5);
    co_await spin(Img_FinalGrade, 1, 1.5f, 1, 0.5);
    Img_FinalGrade->setScale(1);
    sfx(Sfx::Sting);
}

Routine DummyScore::grantScholarship() {
    text_Notuti->set(format("{0}\n<size=8><color=#7E6A5F>{1}</color></size>", T::W(76),  // “Full scholarship!”
                            inBrackets(semesterName(currentSemesterSlot() + 1))));
    co_await seconds(1);
    Img_Notuti->setScale(0);
    Img_Notuti->show();
    co_await spin(Img_Notuti, 0, 1, 2.5f, 1);
    sfx(Sfx::Sting);
    Bar_Score->object().get<Box>().set("bar", "coral");
}
