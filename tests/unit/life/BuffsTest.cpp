#include "GameTest.h"
#include "data/records/MessageData.h"
#include "data/records/PetData.h"
#include "data/records/PotionData.h"
#include "data/save/DataManager.h"
#include "engine/platform/WallClock.h"
#include "engine/ui/Text.h"
#include "hub/hud/NeedBars.h"
#include "jobs/AlbaControll2.h"
#include "life/Buffs.h"
#include "life/Fees.h"
#include "ui/dialogs/TrsBG.h"

namespace {

using namespace std::chrono;

struct BuffsTest : GameTest {
    Buffs& buffs = *hub().buffs;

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
    saved().Characterdata.PlayerPetInfo = {pet(10, 3), pet(14, 5), pet(30, 3), "gone"};
    saved().Characterdata.PlayerPetInfo_alba = {pet(13, 2)};
    buffs.PetBuffSetting();
    EXPECT_FLOAT_EQ(buffs.Buff_Pet_UseSpeed, 0.9f);
    EXPECT_FLOAT_EQ(buffs.Buff_Pet_DophaminSpeed, 1.85f);
    EXPECT_FLOAT_EQ(buffs.Buff_Pet_albaSpeed, 0.3f);
    EXPECT_EQ(buffs.Buff_Pet_classSpeed, 0);
    hub().needs->EnergySetting();
    EXPECT_EQ(hub().needs->isEnergyMAX, 1160);

    saved().PlayTimedata.Setpet_PetFood_ex = 0;
    buffs.PetBuffSetting();
    EXPECT_EQ(buffs.Buff_Pet_UseSpeedEX, 0);
    EXPECT_EQ(buffs.isEnergyPlus2, 0);
}

TEST_F(BuffsTest, FourFriendsInThePondAreGoodForSomething) {
    saved().Characterdata.Fish_pond = {40, 38, 59, 44};
    buffs.FishBuffCheck();
    EXPECT_EQ(buffs.FishBuff_energy, 120);
    EXPECT_EQ(buffs.isEnergyPlus2, 120);
    saved().Characterdata.Fish_pond = {40, 38, 44};
    buffs.FishBuffCheck();
    EXPECT_EQ(buffs.FishBuff_energy, 0);
}

TEST_F(BuffsTest, WeekendsOfTheRealMonthHaveTheirOwnBonus) {
    const struct {
        year_month_day date;
        float income, energy;
        int stars;
    } cases[]{{2026y / March / 1, 30, 0, 50},  // a Sunday that begins the month
              {2026y / March / 11, 30, 0, 0},
              {2026y / March / 8, 30, 0, 50},
              {2026y / March / 15, 30, 5, 0},
              {2026y / March / 20, 60, 0, 0}};
    for (auto& [date, income, energy, stars] : cases) {
        wallClock().set(local_days(date));
        buffs.IncomeBuff();
        buffs.EnergyBuff(Buffs::Both);
        buffs.StarBuff(Buffs::Both);
        EXPECT_EQ(buffs.Buff_IncomeEX, income) << static_cast<unsigned>(date.day());
        EXPECT_EQ(buffs.Buff_EnergyEX, energy) << static_cast<unsigned>(date.day());
        EXPECT_EQ(buffs.Buff_StarEX, stars) << static_cast<unsigned>(date.day());
    }
}

TEST_F(BuffsTest, ABonusReadsAsItsKindCounts) {
    EXPECT_EQ(Buffs::SettingBuffText(0, 8), "-");
    EXPECT_EQ(Buffs::SettingBuffText(7.5, 8), "Walking speed 7.5%");
    EXPECT_EQ(Buffs::SettingBuffText(5, 3), "Class score +5");
    EXPECT_EQ(Buffs::SettingBuffText(2, 6), "Energy cost -2");
    EXPECT_EQ(Buffs::SettingBuffText(30, 7), "Finds $0.03 money");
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
    hub().Alba2_->Btn_buffAlert(AlbaControll2::Job);
    const auto slot = [](int number) {
        return hub()._trsBG->object().find("text_slotbuff" + std::to_string(number))->get<Text>().markup();
    };
    EXPECT_EQ(slot(2), "Pay +30% $30");
    EXPECT_EQ(slot(3), "Speed +50%<br/>Speed +100%");
    EXPECT_EQ(slot(6), "Job pay +15% $15");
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
