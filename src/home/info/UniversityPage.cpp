#include "data/save/DataManager.h"
#include "data/tables/GameTables.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Format.h"
#include "engine/ui/Level.h"
#include "home/info/InfoPage.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Bonus.h"
#include "hub/floor/Rewards.h"
#include "life/Calendar.h"
#include "life/Fees.h"
#include "university/GradeScale.h"

namespace {

constexpr std::pair<float GradeData::*, float GradeData::*> subjects[]{
    {&GradeData::Score_H, &GradeData::TotalScore_H},       {&GradeData::Score_E, &GradeData::TotalScore_E},
    {&GradeData::Score_A, &GradeData::TotalScore_A},       {&GradeData::Score_L, &GradeData::TotalScore_L},
    {&GradeData::Score_Free, &GradeData::TotalScore_Free},
};

// Year 2, or 2nd Year, as the language has it
std::string numbered(int number, int word) {
    const std::string& language = TextSetting::Lang;
    if (language == "ENG" || language == "TAI" || language == "IND") return format("{0} {1}", T::W(word), number);
    const bool glued = language == "KOR" || language == "CHT" || language == "JPN";
    return TextSetting::GetOrdinal(number) + (glued ? "" : " ") + T::W(word);
}

// Beyond the full score the letter has its question mark already.
std::string expectedGrade(int score, int full) {
    const std::string letter = GetGrade_simple(score, full);
    return letter.ends_with('?') ? letter : letter + "?";
}

void showScores(const InfoPage& page, const Calendar& date) {
    const GradeData& grades = saved().GradeData;
    int sum = 0;
    for (int subject = 0; const auto& [now, before] : subjects) {
        const auto score = static_cast<int>(grades.*now);
        const int total = static_cast<int>(grades.*before) + score;
        page.write("text_Score", subject++, format("{0:n0} <color=#D97F0E>({1:n0})</color>", score, total));
        sum += score;
    }
    const int full = MAXGrade.at(date.isNowGrade - 1);
    page.write("text_Class2", date.vacation() || date.examWeek() ? T::W(438) : expectedGrade(sum, full));
    page["Bar_Score"].get<Level>().part = std::min(static_cast<float>(sum) / static_cast<float>(full), 1.f);
}

void GradeAverage_info(const InfoPage& page) {
    const GradeData& grades = saved().GradeData;
    for (int slot = 0; const std::string& letter : grades.TotalScore)
        page.write("text_TotalAverageScore", slot++, letter.empty() ? "-" : letter);
    for (int year = 1; year <= std::ssize(MAXGrade); ++year) page.write("text_Year", year, numbered(year, 38));
    for (int semester : {1, 2}) page.write("text_Semester", semester, numbered(semester, 215));

    const float average = GradeAverage(grades);
    const bool graded = !std::ranges::all_of(grades.TotalScore, [](auto& letter) { return letter.empty(); });
    page.write("text_Average", graded ? format("{0} ({1})", average, GetGradeFromGPA(average)) : "-");
}

}  // namespace

void UniverInfoSetting(const InfoPage& page) {
    const Calendar& date = *hub().calendar;
    const Fee tuition = UniFee();
    page.write("text_Major2", numbered(date.isNowGrade, 38) + " " + numbered(date.isNowSemester, 215));
    page.write("text_Tui2", saved().GradeData.NoTuti ? T::W(231) : moneyText(tuition.due()));
    showDiscount(page["text_MinusTui"], BonusKind::Tuition, 2, tuition.discount);
    showScores(page, date);
    GradeAverage_info(page);
}
