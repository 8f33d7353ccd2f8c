#include "GameTest.h"
#include "data/records/InstNPCData.h"
#include "data/records/ItemData.h"
#include "data/records/MessageData.h"
#include "data/records/PotionData.h"
#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "hub/floor/Bag.h"
#include "hub/floor/Cards.h"
#include "hub/floor/Things.h"
#include "life/sky/SkyControll.h"
#include "life/week/NewRun.h"
#include "life/week/Rollover.h"
#include "life/week/StatuControll.h"
#include "life/week/WeekRules.h"
#include "npc/FriendsWeek.h"

namespace {

struct WeekTest : GameTest {
    CharacterData& player = saved().Characterdata;
};

TEST_F(WeekTest, EverythingWeeklyMovesOn) {
    saved().NPCInfodata.TodayGift.at(7) = saved().Questdata.QpetEat.at(2) = saved().Questdata.TrashCheck = true;
    MessageList::MessageDataDic[7].Invite = true;
    saved().StatData.PetCenterTime = {2, 0, -1};
    saved().BrideData.Week = saved().Settingdata.AdBuff_Speed = player.ItemAdsFoodWeek = player.PetcentadsWeek = 2;
    saved().Settingdata.Save_TodayCSVBuyEx = player.TodayloEx = 10;
    PotionList::PotionDataDic[Item::PayPotion].Week = 3;
    ClubData& club = saved().ClubData;
    club.STalk_step = {0, 4, 2};
    club.STalk_cm = {1, 2, 0};
    player.AnimalFarm = {Item::Cow, Item::TrufflePig, Item::Cow};
    player.AnimalIngrCheck = {true, true, true, true};
    addItem(Item::Cow, 1);
    addItem(Item::TrufflePig, 2);

    turnWeek();

    EXPECT_FALSE(saved().NPCInfodata.TodayGift[7] || saved().Questdata.QpetEat[2] || saved().Questdata.TrashCheck);
    EXPECT_FALSE(MessageList::MessageDataDic[7].Invite);
    EXPECT_EQ(saved().StatData.PetCenterTime, (std::vector{1, 0, -1}));
    EXPECT_EQ(saved().BrideData.Week + saved().Settingdata.AdBuff_Speed + player.ItemAdsFoodWeek, 3);
    EXPECT_EQ(player.PetcentadsWeek, 1);
    EXPECT_EQ(saved().Settingdata.Save_TodayCSVBuyEx + player.TodayloEx, 0);
    EXPECT_EQ(PotionList::PotionDataDic[Item::PayPotion].Week, 2);
    EXPECT_EQ(club.STalk_step, (decltype(club.STalk_step){1, 5, 2}));
    EXPECT_EQ(club.STalk_cm, (decltype(club.STalk_cm){0, 2, 0}));
    EXPECT_EQ(player.AnimalFarm, std::vector{Item::TrufflePig});
    EXPECT_EQ(player.AnimalIngrCheck, std::vector{false});
    EXPECT_FALSE(ItemList::ItemDataDic.contains(Item::Cow));
}

TEST_F(WeekTest, ASemesterEndsTheVacationAndASchoolYearTheClub) {
    for (const auto [turn, club, vacation] : {std::array{27, 3, 1}, {31, 3, 0}, {55, Club::None, 0}}) {
        player.isDay = turn;
        player.Club = 3;
        player.isVacation = player.BoostFarm = 1;
        turnMonth();
        EXPECT_EQ(player.Club, club) << turn;
        EXPECT_EQ(player.isVacation, vacation) << turn;
        EXPECT_EQ(player.BoostFarm, vacation) << turn;
    }
}

TEST_F(WeekTest, CropsGrowAndDiligentAlpacasBringThemIn) {
    constexpr int carrot = 110;
    StatData& farm = saved().StatData;
    farm.FramKind = {carrot, 0, carrot};
    farm.FramGrow = {950, -5, 0};
    EXPECT_FALSE(turnWeek().harvest);
    EXPECT_EQ(farm.FramGrow, (std::vector{1000, 0, 100}));

    saved().ClubData.FarmAlpaca = {Item::DaisyAlpaca, Item::DaisyAlpaca};
    addItem(Item::DaisyAlpaca, 900);
    const FarmNews news = turnWeek();
    EXPECT_TRUE(news.harvest && news.gathered);
    EXPECT_EQ(farm.FramKind, (std::vector{0, 0, carrot}));
    EXPECT_EQ(itemCount(carrot), 1);
    EXPECT_EQ(itemCount(Item::Wood), 6);

    saved().FurData.chickhomeStep = 2;
    player.AnimalFarm = {Item::Cow, -1};
    addItem(Item::Cow, 5);
    turnWeek();
    EXPECT_EQ(itemCount(Item::Milk), 1);
    EXPECT_EQ(itemCount(Item::Wood), 6);
}

TEST_F(WeekTest, AClassmateWritesWhenMetOftenEnoughAndAnswered) {
    auto& threads = MessageList::MessageDataDic;
    const auto after = [&](int classes) {
        saved().GradeData.RegEx[1] = classes;
        MessageCheck();
        return threads.contains(Friend::Mika) ? threads[Friend::Mika].NowQuestNum : -1;
    };
    EXPECT_EQ(after(99), -1);
    EXPECT_EQ(after(100), 0);
    EXPECT_EQ(after(200), 0);
    threads[Friend::Mika].Quest[0] = threads[Friend::Mika].Check = true;
    EXPECT_EQ(after(199), 0);
    EXPECT_EQ(after(200), 1);
}

TEST_F(WeekTest, TheDateDecidesGreetingVisitorsAndTheWettestWeeks) {
    for (const auto [month, week, sentence] :
         {std::array{6, 3, 298}, {12, 4, 257}, {8, 4, 300}, {5, 4, 299}, {6, 2, 258}, {5, 3, 258}})
        EXPECT_EQ(greetingOf(month, week, false).text, T::S(sentence)) << month << " " << week;
    EXPECT_TRUE(greetingOf(2, 4, true).text.starts_with(T::S(299)));

    EXPECT_EQ(visitorsOf(10, 4), std::vector{Visitor::Zombie});
    EXPECT_EQ(visitorsOf(9, 3), std::vector{Visitor::Stranger});
    EXPECT_TRUE(visitorsOf(9, 2).empty());

    for (int year = 0; year < 20; ++year) {
        EXPECT_EQ(drawWeather(8, 2), Weather::Rain);
        EXPECT_EQ(drawWeather(2, 2), Weather::Snow);
        EXPECT_NE(drawWeather(4, 2), Weather::Snow);
    }
}

TEST_F(WeekTest, OnlyTopMarksOrAPromiseWaiveTheTuition) {
    GradeData grades;
    grades.TotalScore = {"a+ ", "A", "S"};
    EXPECT_TRUE(hasScholarship(grades, 0));
    EXPECT_FALSE(hasScholarship(grades, 1));
    EXPECT_TRUE(hasScholarship(grades, 2));
    EXPECT_FALSE(hasScholarship(grades, -1));
    grades.NoTuti = true;
    EXPECT_TRUE(hasScholarship(grades, 3));
}

TEST_F(WeekTest, ANewRunIsAWeekForSomeThingsOnly) {
    saved().StatData.PetCenterTime = {2, 0, -1};
    saved().BrideData.Week = PotionList::PotionDataDic[Item::PayPotion].Week = 3;
    saved().StatData.FramKind = {110};
    saved().StatData.FramGrow = {950};
    saved().GradeData = {.TotalScore = {"A"}, .TotalScore_L = 900, .NoTuti = true};
    saved().Recipedata.Fishing = saved().Questdata.MessageEX = InstNPCList::InstNPCDataDic[4].Ex = 300;
    const std::int64_t jackpot = player.lottoPrice;
    startNewRun(0);

    EXPECT_EQ(saved().BrideData.Week, 2);
    EXPECT_EQ(PotionList::PotionDataDic[Item::PayPotion].Week, 2);
    EXPECT_EQ(saved().StatData.FramGrow[0], 1000);
    EXPECT_EQ(saved().StatData.PetCenterTime[0], 2);
    EXPECT_EQ(player.lottoPrice, jackpot);
    EXPECT_EQ(saved().GradeData.TotalScore[0], "");
    EXPECT_TRUE(saved().GradeData.NoTuti);
    EXPECT_EQ(saved().Recipedata.Fishing + saved().Questdata.MessageEX, 0);
    EXPECT_TRUE(InstNPCList::InstNPCDataDic.empty());
}

TEST_F(WeekTest, AnEndingIsRecordedAndOffersItsJobOnce) {
    saved().Albadata.GetAlba.push_back(1);
    for (const int ending : {13, 19, 20, 20}) startNewRun(ending);
    EXPECT_EQ(saved().Albumdata.Ending, (std::vector{13, 19, 20}));
    EXPECT_EQ(saved().Albadata.NowGetAlba, (std::vector{5, 8}));
}

TEST_F(WeekTest, TheTenthRunEarnsItsCardAndNoOther) {
    player.Me_Reg = 10;
    StatuControll::NewRegSetting();
    EXPECT_TRUE(earned(67));
    EXPECT_FALSE(earned(66));
}

}  // namespace
