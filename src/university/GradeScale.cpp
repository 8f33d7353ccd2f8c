/*
 * Turns scores into letters and letters into grade points through one table, and averages the
 * letters on record. Exact grades and the coarse preview both measure a score in nineteenths of
 * the full score, but cut it at different steps. The numbering from GetValue also fits the list of
 * exam weeks, which is used to fill in the letters a stored save lacks.
 */
#include "university/GradeScale.h"

#include <nlohmann/json.hpp>

#include "data/save/DataManager.h"
#include "data/tables/GameTables.h"
#include "engine/base/Log.h"
#include "hub/ControllCenter.h"
#include "life/Calendar.h"

namespace {

constexpr int steps = 19;  // of a semester's full score

// Both columns of numbers must fall from row to row, because the searches take the first row that
// fits.
constexpr struct {
    const char* letter;
    float points;
    int aboveSteps;
} scale[]{
    {"S", 5, steps}, {"A+", 4.5f, 15}, {"A", 4, 13},    {"A-", 3.7f, 12}, {"B+", 3.3f, 11},
    {"B", 3, 10},    {"B-", 2.7f, 9},  {"C+", 2.3f, 8}, {"C", 2, 7},      {"C-", 1.7f, 6},
    {"D+", 1.3f, 5}, {"D", 1, 4},      {"D-", 0.7f, 3}, {"F", 0, 0},
};

// In ascending order and indexed by semester slot: 71 is slot 2, the first semester of year 2.
constexpr std::array ExamWeeks{23, 47, 71, 95, 119, 143, 167, 191};

bool isBlank(const std::string& letter) { return letter.find_first_not_of(" \t\r\n") == std::string::npos; }

}  // namespace

std::string GetGrade(int score, int gradeIndex) {
    const float share = static_cast<float>(score) / static_cast<float>(MAXGrade.at(gradeIndex));
    // Strictly more than the step is needed: 1500 of 1900 is exactly 15/19 and gives A, and a full
    // 1900 gives A+. S takes more than the full score.
    for (auto& row : scale)
        if (share > static_cast<float>(row.aboveSteps) / steps) return row.letter;
    return "F";
}

std::string GetGrade_simple(int score, int max) {
    if (score > max) return "A?";
    // The division drops the remainder: with a maximum of 10000 a step is 526, so F reaches up to
    // 1578 and A begins at 6313.
    constexpr std::pair<int, const char*> coarse[]{{3, "F"}, {6, "D"}, {9, "C"}, {12, "B"}};
    for (auto [mostSteps, letter] : coarse)
        if (score <= mostSteps * (max / steps)) return letter;
    return "A";
}

float GetGPAFromGrade(const std::string& grade) {
    std::string letter = grade;
    for (char& sign : letter) sign = static_cast<char>(std::toupper(static_cast<unsigned char>(sign)));
    for (auto& row : scale)
        if (letter == row.letter) return row.points;
    logError("잘못된 성적입니다: " + grade);
    return -1;
}

std::string GetGradeFromGPA(float gpa) {
    // A value between two rows gets the lower letter: 3.5 is B+. Below 0 no row fits.
    for (auto& row : scale)
        if (gpa >= row.points) return row.letter;
    return "유효하지 않은 GPA";
}

float GradeAverage(const GradeData& grades) {
    float sum = 0, graded = 0;
    for (const std::string& letter : grades.TotalScore) {
        if (letter.empty()) continue;
        sum += GetGPAFromGrade(letter);
        ++graded;
    }
    // A, A- and B+ give 11 / 3, which becomes 3.7. With nothing graded the result is 0 instead of
    // a division by zero.
    return graded == 0 ? 0 : static_cast<float>(std::nearbyint(static_cast<double>(sum / graded) * 10) / 10);
}

int GetValue(int grade, int semester) {
    if (grade < 1 || grade > 4 || semester < 1 || semester > 2) return -1;
    return (grade - 1) * 2 + semester - 1;
}

int currentSemesterSlot() { return GetValue(hub().calendar->isNowGrade, hub().calendar->isNowSemester); }

void FixMissingExamScores(GradeData& grades, int currentWeek) {
    constexpr float FillBonus = 3000, FullScore = 10000;
    const std::array totals{&grades.TotalScore_H, &grades.TotalScore_E, &grades.TotalScore_A, &grades.TotalScore_L};
    // Asked before the loop, which writes letters itself.
    const bool hadLetters = !std::ranges::all_of(grades.TotalScore, isBlank);
    bool latestFilled = false;
    // An exam in the current week isn't over yet: in week 47 only slot 0 is looked at.
    for (std::size_t slot = 0; slot < ExamWeeks.size() && ExamWeeks[slot] < currentWeek; ++slot) {
        latestFilled = isBlank(grades.TotalScore[slot]);
        if (!latestFilled) continue;
        grades.TotalScore[slot] = "S";
        for (float* total : totals) *total += FillBonus;
    }
    // Holds the answer for the last exam that has passed, so a gap further back doesn't set the
    // flag.
    if (latestFilled) grades.NoTuti = true;
    for (float* total : totals)
        if (hadLetters && *total == 0) *total = FullScore;
}

void fixGradesOfOlderVersion() {
    const auto stored = saved().storedJson(saveFileOf(typeid(GradeData)));
    if (!stored) return;
    const auto letters = nlohmann::json::parse(*stored).value("TotalScore", nlohmann::json());
    // Eight stored entries mean the new shape, even if they are blank, and nothing is granted.
    if (letters.is_array() && letters.size() == ExamWeeks.size()) return;
    FixMissingExamScores(change(saved().GradeData), saved().Characterdata.isDay);
}
