/*
 * Fills one row of the report card by copying the subject's points out of the saved grades, so it
 * has to be set up before closeSemester empties them.
 */
#include "university/exams/ObjScore.h"

#include "data/save/DataManager.h"
#include "data/texts/Labels.h"
#include "data/texts/T.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "university/Subjects.h"

void ObjScore::bind(Binder& b) {
    b("icon", icon);
    b("title", title);
    b("score", score);
}

void ObjScore::ObjScoreSetting(int subject) {
    const SubjectRow& row = subjectRow(subject);
    _myScore = saved().GradeData.*row.score;
    icon->show("IconSprite", row.icon);
    title->set(T::W(row.word));
    score->set(pointsText(_myScore));
}
