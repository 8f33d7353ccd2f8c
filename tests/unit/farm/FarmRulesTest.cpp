#include "GameTest.h"
#include "data/records/PotionData.h"
#include "data/save/DataManager.h"
#include "data/tables/Fish.h"
#include "data/texts/T.h"
#include "economy/counters/CreatureOdds.h"
#include "engine/base/Random.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Canvas.h"
#include "farm/Crops.h"
#include "farm/Livestock.h"
#include "farm/crafting/Recipes.h"
#include "farm/fishing/Cast.h"
#include "farm/pickups/CropManager.h"
#include "farm/pickups/TriggerItem.h"
#include "hub/floor/Bag.h"

namespace {

using FarmRulesTest = GameTest;

const CraftRecipe& recipeOf(RecipeBook book, int product) {
    return *std::ranges::find(allRecipes(book), product, &CraftRecipe::product);
}

TEST_F(FarmRulesTest, SeedsBecomeTheirCrops) {
    for (const auto& [seed, crop] : {std::pair{93, 110}, {104, 121}, {105, 37}, {109, 90}, {139, 140}})
        EXPECT_EQ(cropOf(seed), crop);
    EXPECT_EQ(cropPicture(140, 999), "FarmSprite2/17");
    EXPECT_EQ(cropPicture(140, 1000), "FarmSprite/18");
}

TEST_F(FarmRulesTest, PlotsGetDearerAndPotionsSpeedTheWork) {
    EXPECT_EQ(plotPrice().amount, 0);
    addPlot();
    addPlot();
    EXPECT_EQ(plotPrice().amount, TextSetting::Txt_Item_price[Item::PlotDeed] + 10'000);

    EXPECT_EQ(farmSpeed(), 1.5f);
    for (int potion : {29, 34, 40, 28}) PotionList::PotionDataDic[potion].Week = 1;
    EXPECT_EQ(farmSpeed(), 4.5f);
}

TEST_F(FarmRulesTest, AnimalsKeepTheirMarksWhenSlotsChange) {
    CharacterData& farm = saved().Characterdata;
    farm.AnimalFarm = {143, 145, 143, 145};
    farm.AnimalIngrCheck = {true, false, true, true};
    keepAnimal(145, 2);
    releaseAnimal(1);
    EXPECT_EQ(farm.AnimalFarm, (std::vector{143, 145, 145}));
    EXPECT_EQ(farm.AnimalIngrCheck, (std::vector{true, false, true}));
    EXPECT_TRUE(collectProduce(1));
    EXPECT_FALSE(collectProduce(1));
    EXPECT_EQ(itemCount(Item::Truffle), 1);
}

TEST_F(FarmRulesTest, NoMoreIsMadeThanThereIsRoomFor) {
    addItem(Item::YellowMushroom, 50);
    addItem(Item::PayPotion, mostOfOneThing - 2);
    const CraftRecipe& potion = recipeOf(RecipeBook::Potions, Item::PayPotion);
    EXPECT_EQ(mostToMake(potion), 2);
    EXPECT_FALSE(make(potion, 3));
    EXPECT_EQ(itemCount(Item::YellowMushroom), 50);

    addItem(112, 300);
    const CraftRecipe& dish = recipeOf(RecipeBook::Kitchen, 98);
    EXPECT_EQ(mostToMake(dish), 12);
    while (foodRoom() > 5) addFood(0);
    EXPECT_EQ(mostToMake(dish), 5);
}

TEST_F(FarmRulesTest, LessonsLastWhileAnyIsLeftAndSpecialOnesWaitForTheQuests) {
    std::vector<int>& known = saved().Recipedata.Get;
    std::ranges::fill(known, 1);
    known[38] = known[98] = 0;
    ASSERT_EQ(openRecipes(RecipeBook::Lessons).size(), 1u);

    addItem(112, 650);
    const CraftRecipe& lesson = recipeOf(RecipeBook::SpecialLessons, 98);
    saved().Questdata.RecipeQ.assign(10, true);
    saved().Questdata.RecipeQ[9] = false;
    EXPECT_EQ(whyNotMake(lesson), T::S(1042));
    saved().Questdata.RecipeQ[9] = true;
    EXPECT_TRUE(make(lesson, 1));
    EXPECT_FALSE(make(lesson, 1));
    EXPECT_EQ(itemCount(112), 350);
}

TEST_F(FarmRulesTest, TheParentsGardenAndTableGiveWhatLiesThere) {
    CropManager::CropGet[2] = Item::Honey;
    Object& hometown = templates().create("30001_Home", layer("world"));
    hometown.show();
    hometown.find("cropmanager")->get<CropManager>().CropManagerSetting();
    hometown.find("Food")->show();
    const auto portions = saved().Characterdata.FoodInfo.size();
    for (const char* name : {"GardenCrop", "Food"}) {
        Object& find = *hometown.find(name);
        find.get<TriggerItem>().collect(find);
    }
    EXPECT_EQ(itemCount(Item::Honey), 1);
    EXPECT_EQ(CropManager::CropGet[2], CropManager::empty);
    EXPECT_EQ(saved().Characterdata.FoodInfo.size(), portions + 1);
    EXPECT_FALSE(hometown.find("Food")->shown());
}

// Of a hundred casts, with five presses a second at most
int catches(int fish, bool steers) {
    int caught = 0;
    for (int casts = 0; casts < 100; ++casts) {
        Cast cast(fish, 0);
        for (int tick = 0; cast.outcome == Cast::Outcome::Open; ++tick) {
            if (steers && tick % 12 == 0 && !cast.inReach()) cast.steer(cast.fishX < cast.hookX ? -1 : 1);
            cast.advance(1.f / 60);
        }
        caught += cast.outcome == Cast::Outcome::Caught;
    }
    return caught;
}

TEST_F(FarmRulesTest, FishOfEveryRankAreCaughtBySteeringAndNoneWithout) {
    for (const auto fish : fishByStars) {
        EXPECT_EQ(catches(fish.front(), false), 0);
        EXPECT_GT(catches(fish.front(), true), 90);
    }
}

TEST_F(FarmRulesTest, TheOddsAreThoseOfOneCreature) {
    EXPECT_NE(petCentreOdds().find("(각 17.187%)"), std::string::npos);
    EXPECT_TRUE(petCentreOdds().ends_with("(각 0.020%)"));
    EXPECT_TRUE(boxOdds(Item::DeluxeCreatureBox).ends_with("(0.004%)"));
}

}  // namespace
