/*
 * Tests the rules of university life: what a class costs and earns, how a semester is closed, and
 * what pets, small talk and the tap game do. The fixture writes straight into the save and the
 * shared record lists, calls one rule and reads the result from the same places. Because those
 * lists are shared, a test with several cases has to empty them before each case.
 */
#include "GameTest.h"
#include "data/records/InstNPCData.h"
#include "data/records/MessageData.h"
#include "data/records/PetData.h"
#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Text.h"
#include "farm/EggPrice.h"
#include "hub/floor/Cards.h"
#include "hub/hud/HeadUpButtons.h"
#include "life/Calendar.h"
#include "university/ClickControll.h"
#include "university/Subjects.h"
#include "university/classes/UniversityControll.h"
#include "university/clubs/ObjSmallTalk.h"
#include "university/exams/SemesterRules.h"

namespace {

struct UniversityRulesTest : GameTest {
    GradeData& grades = saved().GradeData;

    // Sets the turn and then has the calendar work out its texts anew. Rules that depend on the
    // turn are called after this.
    static void itIsTurn(int turn) {
        saved().Characterdata.isDay = turn;
        hub().calendar->WeekTextsetting();
    }
    // Adds a fed pet to the group. Its code comes from the size of the group, so the first is pet0
    // and the next pet1. Two groups filled in one test would share these codes and overwrite each
    // other's records.
    static void takeAlong(std::vector<std::string>& group, int kind, int rank) {
        const std::string code = "pet" + std::to_string(group.size());
        PetList::PetDataDic[code].Num = kind;
        PetList::PetDataDic[code].Rank = rank;
        group.push_back(code);
        saved().PlayTimedata.Setpet_PetFood_ex = 1;
    }
    // Lists the friends with a message in ascending order of their numbers, so expected lists must
    // be written in that order too.
    static std::vector<int> whoWrote() {
        std::vector<int> friends;
        for (int one = 0; one < Friend::count; ++one)
            if (MessageList::MessageDataDic.contains(one)) friends.push_back(one);
        return friends;
    }
};

TEST_F(UniversityRulesTest, PetsSaveEnergyDownToFifteen) {
    for (int pet = 0; pet < 3; ++pet) takeAlong(saved().Characterdata.PlayerPetInfo_uni, 31, 5);
    takeAlong(saved().Characterdata.PlayerPetInfo_uni, 6, 5);
    // Four pets bring the cost to exactly 15, and the text doesn't say MAX yet. The fifth can't
    // lower it further, and that is when MAX appears.
    EXPECT_EQ(classEffort.perHour(), 15);
    EXPECT_EQ(classEffort.text().find("MAX"), std::string::npos);
    takeAlong(saved().Characterdata.PlayerPetInfo_uni, 6, 1);
    EXPECT_EQ(classEffort.perHour(), 15);
    EXPECT_NE(classEffort.text().find("MAX"), std::string::npos);
}

TEST_F(UniversityRulesTest, InTheGuidedClassNothingHelps) {
    TextSetting::ChangeLanguage(1);
    itIsTurn(8);
    // The guide waits for the university to open, so the menu opened next belongs to the guided
    // class.
    guide().listen(*hub().Uni_, [](Event event, int) { return event == Event::UniversityOpened; });
    hub().buttons->Btn_GoUniversity(Subject::Arts);
    Object& menu = hub().Uni_->object();
    EXPECT_EQ(menu.find("Text_Clss")->get<Text>().markup(), "Arts & Sports");
    EXPECT_EQ(menu.find("Text_NowScore")->get<Text>().markup(), "3\u00a0pts");
    EXPECT_FALSE(menu.find("Menu0")->shown());
    EXPECT_FALSE(menu.find("Btn_SpeedBoost")->shown());
}

TEST_F(UniversityRulesTest, HoursEarnTheCardsOfTheirSubject) {
    // Three short of 1000 in the subject and of 2000 overall, so that the three booked hours just
    // reach both.
    grades.RegEx[Subject::Arts] = 997;
    saved().Albumdata.OTL_ClassEx = 1997;
    bookClass({Subject::Arts}, 3);
    for (int card : {28, 59, 60}) EXPECT_TRUE(earned(card)) << card;
    for (int card : {29, 56, 61}) EXPECT_FALSE(earned(card)) << card;
}

TEST_F(UniversityRulesTest, ASemesterIsClosedOnceWithItsCardsAndMessages) {
    const struct {
        int turn;
        float humanities, science, freeStudy;
        int request;  // of the villager who asks for grades
        std::string letter;
        std::vector<int> cards, writers;
        int countsForRequest;
    } cases[]{
        {23, 0, 0, 0, 0, "F", {3}, {Friend::Mum}, 0},
        {23, 0, 600, 0, 0, "C", {5}, {Friend::Mum, Friend::ProfGinger}, 1},
        {71, 0, 1100, 0, 2, "B+", {6}, {Friend::Mum}, 0},
        {47, 1100, 0, 0, 2, "A", {7}, {Friend::Dad}, 1},
        {47, 600, 600, 400, 1, "S", {8, 9}, {Friend::Dad, Friend::ProfParsley}, 1},
        {47, 500, 700, 0, 1, "A+", {7, 9}, {Friend::Dad, Friend::ProfGinger}, 1},
    };
    for (const auto& one : cases) {
        SCOPED_TRACE(one.letter);
        grades = {};
        std::tie(grades.Score_H, grades.Score_E, grades.Score_Free) =
            std::tuple{one.humanities, one.science, one.freeStudy};
        // Starts out as waived, so that closing has to take it back for the lower grades.
        grades.NoTuti = true;
        saved().Albumdata.NowGetOTL.clear();
        MessageList::MessageDataDic.clear();
        InstNPCData& request = InstNPCList::InstNPCDataDic[15] = {};
        request.Accept = true;
        request.QNum = one.request;
        itIsTurn(one.turn);
        closeSemester();
        // The second call must change nothing. The scores are back at 0 by then, so a second
        // closing would overwrite the grade with an F and could repeat cards and the count for the
        // request.
        closeSemester();
        // Semesters end at turns 23, 47 and 71, which gives the slots 0, 1 and 2: (71 - 23) / 24 =
        // 2.
        EXPECT_EQ(grades.TotalScore.at((one.turn - 23) / 24), one.letter);
        // The fee is waived just in the cases that earn card 9, those with an A+ or an S.
        EXPECT_EQ(grades.NoTuti, one.cards.back() == 9);
        EXPECT_EQ(std::pair(grades.TotalScore_E, semesterScore(grades)), std::pair(one.science, 0.f));
        EXPECT_EQ(saved().Albumdata.NowGetOTL, one.cards);
        EXPECT_EQ(whoWrote(), one.writers);
        EXPECT_EQ(request.Ex, one.countsForRequest);
    }
}

TEST_F(UniversityRulesTest, TheTapGameCountsWhatIsBegunAndTakesNoMoreThanThereIs) {
    const struct {
        int tenths, skill, gain;
    } cases[]{{30, 0, 3}, {31, 0, 4}, {0, 0, 0}, {-15, 9, -1}, {-45, 2, -2}};
    for (auto [tenths, skill, gain] : cases) EXPECT_EQ(ClickControll::skillGain(tenths, skill), gain) << tenths;
}

TEST_F(UniversityRulesTest, APlainReplyHasNoArrowAndLeavesTheNameAlone) {
    Object& cell = *templates().create("university/small-talk", layer("windows")).find("objsmallComent1");
    const auto words = [&](const char* name) { return cell.find(name)->get<Text>().markup(); };
    cell.get<ObjSmallTalk>().ObjSmallTalkFirstSetting(ObjSmallTalk::Reply, 0);
    // The same cell is set twice. The name must still be that of the first call, while the words
    // come from the second.
    cell.get<ObjSmallTalk>().ObjSmallTalkFirstSetting(ObjSmallTalk::PlainReply, 3);
    EXPECT_EQ(words("text_nick"), ObjSmallTalk::poster(0));
    EXPECT_EQ(words("text_content"), T::STalk_t_reply(3, 1));
}

TEST_F(UniversityRulesTest, FedCatsRaiseThePriceOfAnEgg) {
    takeAlong(saved().Characterdata.PlayerPetInfo_alba, 19, 2);
    // The second pet has the higher rank but is of another kind, and adds nothing to the ten per
    // cent of the first.
    takeAlong(saved().Characterdata.PlayerPetInfo_alba, 0, 5);
    EXPECT_EQ(eggPrice().withPets(), eggPrice().plain() * 110 / 100);
    saved().PlayTimedata.Setpet_PetFood_ex = 0;
    EXPECT_EQ(eggPrice().withPets(), eggPrice().plain());
}

}  // namespace
