#include "GameTest.h"
#include "data/records/MessageData.h"
#include "data/save/DataManager.h"
#include "endings/EndingRules.h"

namespace {

using EndingRulesTest = GameTest;
using Endings = std::vector<int>;

void scienceStudent(DataManager& run, int love) {
    run.GradeData.TotalScore_E = run.GradeData.TotalScore_L = 900;
    MessageList::MessageDataDic[3].Love = love;
}

DataManager& freshRun(const char* grade) {
    DataManager& run = saved();
    run.Characterdata = {}, run.Goodsdata = {}, run.Albumdata = {}, run.Albadata = {}, run.Skilldata = {};
    run.ClubData = {}, run.GradeData = {}, run.Recipedata.Fishing = 0;
    MessageList::MessageDataDic.clear();
    run.GradeData.TotalScore[0] = grade;
    return run;
}

std::int64_t& skill(DataManager& run, int number) {
    using S = SkillData;
    return run.Skilldata.*std::array{&S::S_Cook, &S::S_Clean, &S::S_Talking, &S::S_Study, &S::S_Power}.at(number);
}

// A row tells of several lives that differ in one number, and of the ending that weighs most in each.
TEST_F(EndingRulesTest, EachEndingIsReachedByItsRule) {
    using Run = DataManager;
    const struct {
        const char* grade;
        void (*live)(Run&, int);
        Endings first;
    } lives[]{
        {"",
         [](Run& run, int i) { run.GradeData.TotalScore[0] = std::array{"F", "D-", "D", "B", "A-", "A", "S"}[i]; },
         {0, 12, 4, 34, 11, 10, 9}},
        {"B", [](Run& run, int i) { run.Goodsdata.Me_isMoney = std::array{1e10, 1e11, 1e12}[i]; }, {1, 2, 3}},
        {"A+",
         [](Run& run, int faculty) {
             GradeData& all = run.GradeData;
             *std::array{&all.TotalScore_H, &all.TotalScore_E, &all.TotalScore_A, &all.TotalScore_L}[faculty] = 1;
             MessageList::MessageDataDic[2 + faculty].Love = 300;
         },
         {5, 6, 7, 8}},
        {"B",
         [](Run& run, int job) { run.Albadata.RegEx[job] = 1; },
         {13, 18, 46, 14, 19, 47, 15, 20, 48, 16, 21, 34, 17, 22}},
        {"B", [](Run& run, int i) { skill(run, i) = 5000; }, {23, 25, 27, 29, 31}},
        {"B",
         [](Run& run, int i) { skill(run, i) = 5000, run.Skilldata.D_Youtube = run.Skilldata.D_Netple = 1000; },
         {24, 26, 28, 30, 32}},
        {"B", [](Run& run, int club) { run.Characterdata.ClubEx[club] = 4; }, {35, 36, 37, 38, 39, 40, 41}},
        {"S", [](Run& run, int i) { run.ClubData.Music = 1000 * (i + 1); }, {50, 49}},
        {"B", [](Run& run, int) { run.Skilldata.D_Game = 10'000; }, {33}},
        {"B", [](Run& run, int) { run.Recipedata.Fishing = 300; }, {51}},
    };
    std::set<int> reached;
    for (const auto& [grade, live, first] : lives)
        for (int i = 0; const int ending : first) {
            live(freshRun(grade), i++);
            EXPECT_EQ(GetPossibleEndings().front(), ending);
            reached.insert(ending);
        }
    for (const auto& [job, legend] : {std::pair(0, 42), {3, 43}, {6, 44}, {9, 45}}) {
        freshRun("B").Albadata.RegEx[job] = 1;
        saved().Albumdata.AlbaEnding[job] = 2;
        EXPECT_EQ(GetPossibleEndings().back(), legend);
        reached.insert(legend);
    }
    EXPECT_EQ(reached.size(), TextSetting::Txt_Ending_Name.size());
}

TEST_F(EndingRulesTest, ARunEarnsItsEndingsInOrder) {
    const struct {
        const char* grade;
        void (*live)(DataManager&);
        Endings earned;
    } runs[]{
        {"", [](DataManager&) {}, {0}},
        {"D-", [](DataManager&) {}, {12}},
        {"D", [](DataManager&) {}, {4}},
        {"B", [](DataManager&) {}, {34}},
        {"A-", [](DataManager& run) { run.Goodsdata.Me_isMoney = 1e10; }, {1, 11}},
        {"A", [](DataManager& run) { run.Goodsdata.Me_isMoney = 2e12, run.Albumdata.Ending = {3}; }, {2, 10}},
        {"A", [](DataManager& run) { run.Goodsdata.Me_isMoney = 2e12, run.Albumdata.Ending = {1, 2, 3}; }, {10}},
        {"S", [](DataManager& run) { scienceStudent(run, 299); }, {9}},
        {"A+", [](DataManager& run) { scienceStudent(run, 300), run.ClubData.Music = 1000; }, {50, 6, 9}},
        {"B", [](DataManager& run) { run.ClubData.Music = 2000, run.Recipedata.Fishing = 300; }, {49, 51}},
        {"B", [](DataManager& run) { run.Characterdata.Me_Reg = 99, run.Skilldata.D_Game = 10'000; }, {34, 33}},
        {"B", [](DataManager& run) { run.Skilldata = {.D_Instar = 1000, .S_Clean = 5000, .S_Power = 5000}; }, {26}},
        {"B", [](DataManager& run) { run.Skilldata = {.D_Instar = 1000, .S_Talking = 5000}; }, {27}},
        {"B", [](DataManager& run) { run.Skilldata = {.D_Netple = 1000, .S_Study = 5000}; }, {30}},
        {"B", [](DataManager& run) { run.Albadata.RegEx[0] = 1, run.Albumdata.AlbaEnding[0] = 1; }, {13}},
        {"B", [](DataManager& run) { run.Albadata.RegEx[9] = 1, run.Albumdata.AlbaEnding[9] = 2; }, {16, 45}},
        {"B", [](DataManager& run) { run.Albadata.RegEx[13] = 1, run.Albumdata.AlbaEnding[13] = 2; }, {22}},
        {"B", [](DataManager& run) { run.Albadata.RegEx[11] = 1; }, {34}},
        {"B", [](DataManager& run) { run.Albadata.RegEx[14] = 1; }, {34}},
    };
    for (int row = 0; const auto& [grade, live, earned] : runs) {
        live(freshRun(grade));
        EXPECT_EQ(GetPossibleEndings(), earned) << "row " << row++;
    }
}

TEST_F(EndingRulesTest, GraduationOffersOneClubAndTheGuideAll) {
    saved().Characterdata.ClubEx = {3, 0, 4, 0, 0, 4, 0};
    EXPECT_EQ(GetPossibleEndings(), (Endings{0, 37}));
    EXPECT_EQ(GetPossibleEndings(ClubEndings::All), (Endings{0, 37, 40}));
}

TEST_F(EndingRulesTest, OnlyTheEndingsOfTheTopJobAreCounted) {
    saved().Albadata.RegEx[0] = 5;
    saved().Albadata.RegEx[3] = 4;
    for (int ending : {13, 42, 23, 14}) ApplyEndingSideEffect(ending);
    EXPECT_EQ(saved().Albumdata.AlbaEnding[0], 2);
    EXPECT_EQ(saved().Albumdata.AlbaEnding[3], 0);
}

}  // namespace
