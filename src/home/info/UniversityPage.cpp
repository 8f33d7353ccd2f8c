/*
 * Fills the university page of the info window: tuition, the scores of the running semester and
 * the grades of the past ones. UniverInfoSetting writes the fees itself, then showScores and
 * GradeAverage_info read GradeData and write the rest. All of it is worked out from the save at
 * each call and nothing is stored.
 */
#include "data/save/DataManager.h"
#include "data/tables/GameTables.h"
#include "data/texts/T.h"
#include "engine/base/Format.h"
#include "engine/ui/Level.h"
#include "home/info/InfoPage.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Bonus.h"
#include "hub/floor/Rewards.h"
#include "life/Calendar.h"
#include "life/Fees.h"
#include "university/GradeScale.h"
#include "university/Subjects.h"

namespace {

void showScores(const InfoPage& page, const Calendar& date) {
    const GradeData& grades = saved().GradeData;
    for (int subject = 0; subject < Subject::count; ++subject) {
        // Score and total lose their fractions separately, so that the figures shown add up: 41.7
        // with an earlier total of 120.6 gives 41 and 161, not 162.
        const auto score = static_cast<int>(grades.*subjectRow(subject).score);
        const int total = static_cast<int>(grades.*subjectRow(subject).total) + score;
        page.write("text_Score", subject, format("{0:n0} <color=#D97F0E>({1:n0})</color>", score, total));
    }
    const float sum = semesterScore(grades);
    // On vacation and in exam weeks a word replaces the expected grade, but the bar below still
    // follows the sum.
    page.write("text_Class2", date.vacation() || date.examWeek() ? T::W(438) : expectedGrade(sum));  // “On break”
    page["Bar_Score"].get<Level>().part = shareOfFullScore(sum);
}

void GradeAverage_info(const InfoPage& page) {
    const GradeData& grades = saved().GradeData;
    // The letters are numbered from 0, the years and semesters below from 1, as their labels are.
    for (int slot = 0; const std::string& letter : grades.TotalScore)
        page.write("text_TotalAverageScore", slot++, letter.empty() ? "-" : letter);
    for (int year = 1; year <= std::ssize(MAXGrade); ++year) page.write("text_Year", year, yearName(year));
    for (int semester : {1, 2}) page.write("text_Semester", semester, halfYearName(semester));

    const float average = GradeAverage(grades);
    // Until one semester has a letter there is no average to speak of, and a dash stands in for
    // it.
    const bool graded = !std::ranges::all_of(grades.TotalScore, [](auto& letter) { return letter.empty(); });
    page.write("text_Average", graded ? format("{0:0.#} ({1})", average, GetGradeFromGPA(average)) : "-");
}

}  // namespace

void UniverInfoSetting(const InfoPage& page) {
    const Calendar& date = *hub().calendar;
    const Fee tuition = UniFee();
    page.write("text_Major2", semesterName(currentSemesterSlot()));
    // The flag replaces the amount with a word, while the line on the discount depends on the
    // pets' bonus alone.
    page.write("text_Tui2", saved().GradeData.NoTuti ? T::W(231) : moneyText(tuition.due()));  // “Scholarship”
    showDiscount(page["text_MinusTui"], BonusKind::Tuition, 2, tuition.discount);
    showScores(page, date);
    GradeAverage_info(page);
}
