#include "GameTest.h"
#include "data/records/MessageData.h"
#include "data/records/PetCostumeData.h"
#include "data/records/PetData.h"
#include "data/records/PotionData.h"
#include "data/save/DataManager.h"
#include "engine/platform/WallClock.h"
#include "engine/ui/Text.h"
#include "hub/floor/Bonus.h"
#include "hub/hud/BuffAlert.h"
#include "hub/hud/NeedBars.h"
#include "jobs/list/AlbaControll2.h"
#include "life/Buffs.h"
#include "life/Fees.h"
#include "life/clock/PlayTimeControll.h"
#include "ui/dialogs/TrsBG.h"

namespace {

using namespace std::chrono;
using enum BonusKind;

struct BuffsTest : GameTest {
    BuffsTest() {
        PetList::PetDataDic.clear();
        TextSetting::ChangeLanguage(1);
    }

    std::string pet(int number, int rank) {
        const std::string code = std::to_string(number);
        PetList::PetDataDic[code].Num = number;
        PetList::PetDataDic[code].Rank = rank;
        return code;
    }
};

TEST_F(BuffsTest, PetsHelpWhereTheyAreTakenAndAreFed) {
    saved().Characterdata.PlayerPetInfo = {pet(10, 3), pet(14, 5), pet(30, 3), pet(29, 2), pet(26, 5), "gone"};
    saved().Characterdata.PlayerPetInfo_alba = {pet(13, 2), pet(25, 1)};
    saved().Characterdata.PlayerPetInfo_uni = {pet(11, 5), pet(31, 5)};
    EXPECT_FLOAT_EQ(Buffs::Buff_Pet_UseSpeed(), 0.9f);
    EXPECT_FLOAT_EQ(Buffs::Buff_Pet_DophaminSpeed(), 1.85f);
    EXPECT_FLOAT_EQ(workSpeed(JobSpeed), 3.3f);
    EXPECT_EQ(workSpeed(ClassSpeed), 3);
    EXPECT_EQ(bonus(Wage).sum, 60);
    EXPECT_EQ(bonus(ClassEnergy).sum, 10);
    EXPECT_EQ(bonus(JobEnergy).sum, 0);
    EXPECT_TRUE(petHelps("10"));
    EXPECT_FALSE(petHelps("11"));
    hub().needs->EnergySetting();
    EXPECT_EQ(hub().needs->isEnergyMAX, 1160);

    saved().PlayTimedata.Setpet_PetFood_ex = 0;
    for (BonusKind kind : {ActivitySpeed, AutoPace, MaxEnergy, Wage, ClassEnergy})
        EXPECT_FALSE(bonus(kind).has(BonusSource::Pet));
    EXPECT_FALSE(petHelps("10"));
    EXPECT_TRUE(petHelps("26"));
    EXPECT_EQ(LoveBuff(), 5);
    EXPECT_EQ(HouseFee().discount, TextSetting::Txt_House_Fee[0] * 30 / 100);
}

TEST_F(BuffsTest, ThePondAndWhatPetsWearMakeRoomForEnergy) {
    saved().Characterdata.Fish_pond = {40, 38, 59, 44};
    EXPECT_EQ(bonus(MaxEnergy).sum, 120);
    EXPECT_EQ(bonus(Attack).sum, 0);
    saved().Characterdata.Fish_pond = {40, 38, 44};
    EXPECT_EQ(bonus(MaxEnergy).sum, 0);

    saved().Characterdata.PlayerPetInfo = {pet(1, 1), pet(2, 1)};
    saved().Characterdata.PlayerPetInfo_uni = {pet(3, 1)};
    PetList::PetDataDic["1"].Acc = PetList::PetDataDic["2"].Acc = 7;
    PetList::PetDataDic["3"].Acc = 8;
    for (auto [costume, rank] : {std::pair{7, 20}, {8, 3}, {9, 100}})
        PetCostumeList::PetCostumeDataDic[costume].Rank = rank;
    EXPECT_EQ(bonus(MaxEnergy).sum, 23);
}

TEST_F(BuffsTest, WeekendsOfTheRealMonthHaveTheirOwnBonus) {
    const struct {
        year_month_day date;
        float income, energy, stars;
    } cases[]{{2026y / March / 1, 30, 0, 50},  // a Sunday that begins the month
              {2026y / March / 11, 30, 0, 0},
              {2026y / March / 8, 30, 0, 50},
              {2026y / March / 15, 30, 5, 0},
              {2026y / March / 20, 60, 0, 0}};
    for (auto& [date, income, energy, stars] : cases) {
        hub().Playtime_->SaveCurrentTime(local_days(date));  // whatever the device says
        EXPECT_EQ(bonus(Wage).sum, income) << static_cast<unsigned>(date.day());
        EXPECT_EQ(bonus(ClassEnergy).sum, energy) << static_cast<unsigned>(date.day());
        EXPECT_EQ(bonus(JobStars).sum, stars) << static_cast<unsigned>(date.day());
    }
}

TEST_F(BuffsTest, HundredsOfAStarBonusAreSureAndTheRestIsLuck) {
    for (auto [percent, endings, average] :
         {std::tuple{0.f, 0, 1.}, {150.f, 0, 2.5}, {30.f, 20, 1.5}, {90.f, 20, 2.}}) {
        saved().Albumdata.Ending.resize(endings);
        int stars = 0;
        for (int i = 0; i < 2000; ++i) stars += StarBuffCalculate(percent);
        EXPECT_NEAR(stars / 2000., average, 0.04) << percent;
    }
}

TEST_F(BuffsTest, APetsTalentReadsWithItsRank) {
    const auto& names = TextSetting::Txt_Buff_Lang;
    EXPECT_EQ(Buffs::BuffText(10, 3, Buffs::Plain), names[10] + " +9%");
    EXPECT_EQ(Buffs::BuffText(10, 3, Buffs::Rank), "<color=#F8A904>★</color>3 " + names[10] + " +9%");
    EXPECT_EQ(Buffs::BuffText(5, 5, Buffs::Stars), "<color=#FF429E>★★★★★</color> " + names[5] + " +160");
    EXPECT_EQ(Buffs::BuffText(26, 2, Buffs::Plain), "<color=#A761FF>[SUPER] " + names[26] + " +15%</color>");
    EXPECT_EQ(Buffs::BuffText(31, 1, Buffs::RankWithoutSuper),
              "<color=#F8A904>★</color>1 <color=#A761FF>" + names[31] + " -2</color>");
    EXPECT_EQ(Buffs::BuffText(7, 2, Buffs::Plain), "Finds $0.06 every 10 s");
}

TEST_F(BuffsTest, ABonusReadsAsItsKindCounts) {
    EXPECT_EQ(Buffs::SettingBuffText(0, 8), "-");
    EXPECT_EQ(Buffs::SettingBuffText(7.5, 8), "Walking speed +7.5%");
    EXPECT_EQ(Buffs::SettingBuffText(5, 3), "Class score +5");
    EXPECT_EQ(Buffs::SettingBuffText(2, 6), "Energy cost -2");
    EXPECT_EQ(Buffs::SettingBuffText(30, 7), "Finds $0.03 every 10 s");
    EXPECT_EQ(Buffs::SettingBuffText_love(8, 800), "Job pay +15%");
}

TEST_F(BuffsTest, TheJobListTellsWhatEachBonusIsWorth) {
    wallClock().set(local_days(2026y / March / 20));
    PotionList::PotionDataDic[29];
    PotionList::PotionDataDic[34];
    MessageList::MessageDataDic[8].Love = 1300;
    saved().NPCInfodata.NPCLove.assign(13, false);
    saved().NPCInfodata.NPCLove[8] = true;
    hub().Alba2_->wage = 100'000;
    BuffAlert::Btn_buffAlert(BonusBadges::Work::Job);
    const auto slot = [](int number) {
        return hub()._trsBG->object().find("text_slotbuff" + std::to_string(number))->get<Text>().markup();
    };
    EXPECT_EQ(slot(2), "Pay +30% (+$30)");
    EXPECT_EQ(slot(3), "Speed +50%<br/>Speed +100%");
    EXPECT_EQ(slot(6), "Job pay +15% (+$15)");
    PotionList::PotionDataDic.clear();
    MessageList::MessageDataDic.clear();
}

TEST_F(BuffsTest, PetsSaveAPartOfTheRent) {
    const int rent = TextSetting::Txt_House_Fee[0];
    EXPECT_EQ(HouseFee().due(), rent);
    saved().Characterdata.isVacation = 1;
    EXPECT_EQ(HouseFee().price, 2 * rent);
    saved().GradeData.NoTuti = true;
    EXPECT_EQ(UniFee().due(), 0);
}

}  // namespace
