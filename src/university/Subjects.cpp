/*
 * Keeps what belongs to each subject in one table and derives the semester's sum, its share of the
 * full score and the expected letter from it. Score fields are reached through member pointers, so
 * a loop over the subjects can add them up.
 */
#include "university/Subjects.h"

#include "data/tables/GameTables.h"
#include "data/tables/ItemLists.h"
#include "data/texts/T.h"
#include "engine/base/Format.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Bag.h"
#include "hub/floor/Things.h"
#include "life/Calendar.h"
#include "university/GradeScale.h"

// Row order must match the constants in Subject. The last row leaves building, professor and
// classmate at -1, so check them before use.
const SubjectRow& subjectRow(int subject) {
    using G = GradeData;
    static constexpr std::array<SubjectRow, Subject::count> rows{{
        {&G::Score_H, &G::TotalScore_H, 49, Icon::Humanities, 3, Friend::ProfParsley, Friend::Elio},
        {&G::Score_E, &G::TotalScore_E, 50, Icon::Science, 2, Friend::ProfGinger, Friend::Mika},
        {&G::Score_A, &G::TotalScore_A, 51, Icon::ArtsAndSports, 1, Friend::ProfRadish, Friend::Rosa},
        {&G::Score_L, &G::TotalScore_L, 52, Icon::LiberalArts, 4, Friend::ProfSaffron, Friend::Nora},
        {&G::Score_Free, &G::TotalScore_Free, 247, Icon::Clover},
    }};
    return rows.at(subject);
}

float semesterScore(const GradeData& grades) {
    float sum = 0;
    for (int subject = 0; subject < Subject::count; ++subject) sum += grades.*subjectRow(subject).score;
    return sum;
}

// School years count from 1, the table from 0.
int fullScore() { return MAXGrade.at(hub().calendar->isNowGrade - 1); }

// Capped at 1 for scores beyond the full one; there is no lower limit.
float shareOfFullScore(float score) { return std::min(score / static_cast<float>(fullScore()), 1.f); }

// Beyond the full score the letter has its question mark already.
std::string expectedGrade(float score) {
    const std::string letter = GetGrade_simple(static_cast<int>(score), fullScore());
    return letter.ends_with('?') ? letter : letter + "?";
}

std::string yearName(int year) { return format(T::W(1801), year); }  // “Year {0}”

std::string halfYearName(int semester) { return format(T::W(1802), semester); }  // “Semester {0}”

// “Year {0} Semester {1}”
std::string semesterName(int slot) { return format(T::W(1803), slot / 2 + 1, slot % 2 + 1); }

int bestStudyTool() {
    int best = Item::Notebook;
    // The last owned tool in the list wins, so the list's order is the ranking. With none owned
    // the notebook stays.
    for (int tool : ClassToolItme_num)
        if (itemCount(tool) > 0) best = tool;
    return best;
}
