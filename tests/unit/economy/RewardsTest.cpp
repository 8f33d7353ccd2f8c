#include <climits>

#include "GameTest.h"
#include "data/records/InstNPCData.h"
#include "data/records/MyHairData.h"
#include "data/records/PetData.h"
#include "data/records/PotionData.h"
#include "data/save/DataManager.h"
#include "data/tables/Collections.h"
#include "economy/Pantry.h"
#include "economy/Potions.h"
#include "economy/purchases/PurchaseDialog.h"
#include "economy/rewards/ItemGet.h"
#include "economy/rewards/LuckyTicket.h"
#include "endings/OTLWindow.h"
#include "home/HomePets.h"
#include "hub/Guide.h"
#include "hub/floor/Bag.h"
#include "hub/floor/Cards.h"
#include "pets/NewPet.h"
#include "world/places/Road30016.h"
#include "world/player/isPlayerPet.h"
#include "world/player/isPlayerState.h"
#include "world/travel/MapManager.h"
#include "world/travel/Travel.h"

namespace {

struct RewardsTest : GameTest {
    GoodsData& goods = saved().Goodsdata;
    CharacterData& player = saved().Characterdata;
    std::vector<int>& cards = saved().Albumdata.NowGetOTL;

    void buy(PurchaseKind kind, int quantity, int uid = -1, int price = 1) {
        hub().purchase->NomalPurchaseSetting(
            {.kind = kind, .name = "", .uid = uid, .price = Price::money(price), .quantity = quantity});
        hub().purchase->Btn_NomalPurchase_OK();
    }
};

TEST_F(RewardsTest, APetThatDoesNotExistCostsNobodyTheRest) {
    give({Reward::pet(999), Reward::gems(5), Reward::pet(3, 2)});
    EXPECT_EQ(goods.Me_isGem, 5);
    ASSERT_EQ(PetList::PetDataDic.size(), 1u);
    const auto& [key, pet] = *PetList::PetDataDic.begin();
    EXPECT_EQ(std::tuple(pet.Num, pet.Rank, key.size()), std::tuple(3, 2, 10u));
}

TEST_F(RewardsTest, TheLotteryPaysWhatCanBeCountedAndConsolesTenBlanks) {
    give(Rewards(9, {RewardKind::LotteryBlank}));
    EXPECT_TRUE(cards.empty());
    give(Rewards(10, {RewardKind::LotteryBlank}));
    goods.Me_isMoney = 0;
    give(Rewards(3, {RewardKind::FirstPrize}));
    EXPECT_EQ(goods.Me_isMoney, INT_MAX);
    EXPECT_EQ(cards, (std::vector{73, 78}));
}

TEST_F(RewardsTest, TheWayHomeOnlyTellsOfFindsAndACardWaitsBehindThem) {
    hub().MM->HouseFirstSetting();
    award(0);
    Road30016::winsPresent(0, hub().Player_isMe->object());
    winsTicket(1, hub().Player_isMe->object());
    EXPECT_EQ(std::tuple(goods.Me_isStar, goods.Ticket_PetCos), std::tuple(100, 1));
    hub().travel->Btn_Tohome();
    run(5);
    EXPECT_TRUE(hub().IG_->object().shown());
    EXPECT_FALSE(hub().OTL_->object().shown());
    hub().IG_->Btn_OK();
    EXPECT_EQ(goods.Me_isStar, 100);
    EXPECT_TRUE(hub().OTL_->object().shown());
}

TEST_F(RewardsTest, CardsComeAtTheirThresholdsAndOnlyOnce) {
    saved().Albumdata.OTL = {19};
    saved().StatData.St_isClean = 0.5f;
    goods.TotalGetMoney = 999'999'999'999;
    goods.TotalUseMoney = 5'000'000;
    player.Me_Reg = 10;
    saved().Skilldata.S_Study = 5000;
    saved().Skilldata.S_Cook = 4999;
    for (Event event : {Event::WorkEnded, Event::WorkEnded, Event::BillPaid, Event::SkillTrained}) guide().on(event);
    EXPECT_EQ(cards, (std::vector{20, 21, 22, 23, 24, 66, 67, 13, 151}));
}

TEST_F(RewardsTest, PurchasesCountForTheWeekAndForTheNeighbours) {
    auto& requests = InstNPCList::InstNPCDataDic;
    requests[11] = {.Accept = true};
    requests[12] = {};
    buy(PurchaseKind::Lottery, 4);
    buy(PurchaseKind::DeluxeCreatureBox, 7);
    buy(PurchaseKind::CreatureBox, 4);
    EXPECT_EQ(std::tuple(player.TodayloEx, requests[11].Ex), std::tuple(4, 4));
    EXPECT_EQ(std::tuple(player.TodayAlpaEx, player.AlpacaEx, requests[12].Ex), std::tuple(7, 7, 0));

    player.FoodInfo.assign(FoodMax - 2, 0);
    buy(PurchaseKind::Takeaway, 3, 12);
    EXPECT_EQ(foodCount(12), 0) << "no room for three";
    buy(PurchaseKind::FoodRoom, 1);
    buy(PurchaseKind::Takeaway, 3, 12);
    EXPECT_EQ(foodCount(12), 3);
    EXPECT_EQ(goods.TotalUseMoney, 4 + 7 + 1 + 3);

    buy(PurchaseKind::QuestPet, 2, 13);
    EXPECT_EQ(PetList::PetDataDic.size(), 2u);
    EXPECT_TRUE(saved().Questdata.Save_SpacialQ_Fin[5]);

    goods.Me_isMoney = 0;
    player.Club = Club::Alchemy;
    addItem(Item::PayPotion, 2);
    buy(PurchaseKind::SellPotions, 2, Item::PayPotion, 100);
    EXPECT_EQ(goods.Me_isMoney, 600);
}

TEST_F(RewardsTest, PotionsAreSpentOnlyWhenTheyWork) {
    auto& working = PotionList::PotionDataDic;
    EXPECT_FALSE(UsePotionItem(Item::PayPotion)) << "there is none";
    EXPECT_TRUE(working.empty());
    for (int potion : {28, 29, 35, 41, 132}) addItem(potion, 2);
    saved().FurData.HouseLV = 10;
    for (int potion : {28, 29, 35, 41, 28}) UsePotionItem(potion);
    EXPECT_EQ(itemCount(41), 2) << "three at a time";
    EXPECT_EQ(std::tuple(working[28].Week, working[28].MaxWeek, itemCount(28)), std::tuple(8, 8, 0));
    saved().FurData.HouseLV = 11;
    EXPECT_TRUE(UsePotionItem(41));
    saved().Skilldata.S_Cook = 400;
    UsePotionItem(132);
    EXPECT_EQ(saved().Skilldata.S_Cook, 0);
}

TEST_F(RewardsTest, AFullBagStillLearnsTheRecipe) {
    player.FoodInfo.assign(FoodMax - 1, 0);
    hub().pantry->GetFood(46);
    hub().pantry->GetFood(47);
    EXPECT_EQ(player.FoodInfo.back(), 46);
    EXPECT_EQ(saved().Recipedata.Get[47], 1);
}

TEST_F(RewardsTest, CellsTellWhatIsWornAndWherePetsAre) {
    const ColorTableData& hair =
        *std::ranges::find_if(TextSetting::ColorInfo, [](auto& one) { return one.Kind.size() > 1 && one.UID > 1; });
    const int dyed = hair.Kind.front() == hair.UID ? hair.Kind.back() : hair.Kind.front();
    costumes(CostumeKind::Hair).setRank(hair.UID, 7);
    MyHairList::MyHairDataDic[hair.UID].Color = player.Cos_isMyHair = dyed;
    const CellLook worn = costumeCell(CostumeKind::Hair, hair.UID);
    EXPECT_EQ(worn.mark, Icon::Worn);
    EXPECT_EQ(worn.frames.front().number, dyed);
    EXPECT_TRUE(worn.caption.ends_with(">7"));

    PetData &along = adoptPet(0, 1), &away = adoptPet(25, 5);
    along.Acc = 7;
    away.Acc = 9;
    EXPECT_EQ(petCell(away).state, CellLook::Rare);
    saved().StatData.PetCenterPet[0] = away.Code;
    player.PlayerPetInfo = {along.Code, "gone"};
    EXPECT_EQ(petCell(away).state, CellLook::Resting);
    EXPECT_EQ(petCell(along).mark, Icon::InUse);
    EXPECT_EQ(costumeCell(CostumeKind::PetAccessory, 9).mark, Icon::InUse);
    EXPECT_EQ(HomePets::PetCostumeEnergyList(), std::vector{7});

    hub().MM->HouseFirstSetting();
    for (int twice = 0; twice < 2; ++twice) hub().pets->PlayerPetSetting();
    EXPECT_EQ(std::tuple(player.PlayerPetInfo.size(), hub().Player_isPet.size()), std::tuple(1u, 1u));
    player.PlayerPetInfo.clear();
    hub().pets->PlayerPetSetting();
    EXPECT_TRUE(hub().Player_isPet.empty());
}

}  // namespace
