/*
 * Tests how scores become letters, letters become an average, and missing exam grades are made up.
 * The plain tests call the scale's functions with tables of input and expected output and need no
 * game. The last two run inside a game, since they go through the save and through a row built
 * from a template.
 */
#include "GameTest.h"
#include "data/save/DataManager.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Text.h"
#include "university/GradeScale.h"
#include "university/exams/ObjScore.h"

namespace {

TEST(GradeScale, EachLetterBeginsAtItsScore) {
    const std::array letters{"F", "D-", "D", "D+", "C-", "C", "C+", "B-", "B", "B+", "A-", "A", "A+", "S"};
    // Thirteen limits part fourteen letters: lowest[i] is the first score that earns letters[i +
    // 1]. In year 0 a 236 is still an F and 237 a D-.
    const std::pair<int, std::array<int, 13>> years[]{
        {0, {237, 316, 395, 474, 553, 632, 711, 790, 869, 948, 1027, 1185, 1501}},
        {3, {379, 506, 632, 758, 885, 1011, 1137, 1264, 1390, 1516, 1643, 1895, 2401}}};
    for (auto& [year, lowest] : years)
        for (std::size_t i = 0; i < lowest.size(); ++i) {
            EXPECT_EQ(GetGrade(lowest[i] - 1, year), letters[i]);
            EXPECT_EQ(GetGrade(lowest[i], year), letters[i + 1]);
        }
    EXPECT_EQ(GetGrade(-1, 0), "F");
    for (auto [score, letter] : {std::pair{-1, "F"}, {234, "F"}, {235, "D"}, {936, "B"}, {937, "A"}, {1501, "A?"}})
        EXPECT_EQ(GetGrade_simple(score, 1500), letter);
}

TEST(GradeScale, AveragesRoundToTheEvenNeighbour) {
    // No letters at all give 0. An empty entry is left out of the count, and small letters are
    // read like capitals. If A counts 4.0 and A- 3.7, their mean 3.85 goes to 3.8, where rounding
    // halves up would give 3.9.
    const std::pair<std::array<std::string, 8>, float> cases[]{
        {{}, 0}, {{"A+", "B"}, 3.8f}, {{"a+", "", "C"}, 3.2f}, {{"A", "A-"}, 3.8f}, {{"B+", "B"}, 3.2f}};
    for (auto& [letters, average] : cases) {
        GradeData grades;
        grades.TotalScore = letters;
        EXPECT_EQ(GradeAverage(grades), average);
    }
    EXPECT_EQ(GetGradeFromGPA(4.49f), "A");
    EXPECT_EQ(GetGradeFromGPA(3.7f), "A-");
    EXPECT_EQ(GetGPAFromGrade("E"), -1);
    EXPECT_EQ(GetValue(4, 2), 7);
    EXPECT_EQ(GetValue(5, 1), -1);
}

TEST(GradeScale, OnlyExamsThatAreOverAreMadeUp) {
    const struct {
        int turn;
        std::array<std::string, 8> before, after;
        float total;
        bool waived;
    } cases[]{{50, {}, {"S", "S"}, 6000, true},
              {50, {"B"}, {"B", "S"}, 3000, true},
              {50, {"B", "C"}, {"B", "C"}, 10000, false},
              {23, {}, {}, 0, false}};
    // At turn 50 two exams are over. Each gap among them becomes an S and adds 3000 to the total,
    // so two gaps make 6000. With no gap the total is 10000 and nothing is waived. At turn 23 the
    // first exam isn't over yet, so nothing changes.
    for (auto& [turn, before, after, total, waived] : cases) {
        GradeData grades;
        grades.TotalScore = before;
        FixMissingExamScores(grades, turn);
        EXPECT_EQ(std::tie(grades.TotalScore, grades.TotalScore_A, grades.NoTuti), std::tie(after, total, waived));
    }
}

using GradesInTheGame = GameTest;

TEST_F(GradesInTheGame, ASkippedExamStaysSkipped) {
    saved().Characterdata.isDay = 50;
    saved().finishWriting();
    // Turn 50 would have two gaps filled by FixMissingExamScores, but this save was finished
    // before the call and must keep its empty grade.
    fixGradesOfOlderVersion();
    EXPECT_EQ(saved().GradeData.TotalScore[0], "");
}

TEST_F(GradesInTheGame, ARowOfTheReportCardShowsItsSubject) {
    TextSetting::ChangeLanguage(1);
    saved().GradeData.Score_Free = 1250;
    Object& row = templates().create("university/score-row", layer("windows"));
    row.get<ObjScore>().ObjScoreSetting(4);
    EXPECT_EQ(row.find("score")->get<Text>().markup(), "1,250\u00a0pts");
}

}  // namespace
