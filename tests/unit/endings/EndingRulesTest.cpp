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
        DataManager& run = saved();
        run.Characterdata = {}, run.Goodsdata = {}, run.Albumdata = {}, run.Albadata = {}, run.Skilldata = {};
        run.ClubData = {}, run.GradeData = {}, run.Recipedata.Fishing = 0;
        run.GradeData.TotalScore[0] = grade;
        live(run);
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
