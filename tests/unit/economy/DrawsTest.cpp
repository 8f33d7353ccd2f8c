/*
 * Repeats the random draws many times and compares how often things come with the chances they
 * should have, then checks what must stay out and what is returned when nothing is left to draw.
 * The draws read the saved game, so a test changes the records first and then draws. The lottery
 * is different: it splits a sum without chance and is checked with exact numbers.
 */
#include "GameTest.h"
#include "data/save/DataManager.h"
#include "data/tables/Collections.h"
#include "data/tables/Creatures.h"
#include "economy/Pantry.h"
#include "economy/rewards/Draws.h"
#include "hub/floor/Bag.h"
#include "pets/NewPet.h"

namespace {

using DrawsTest = GameTest;

// Each draw adds its share of 100, so the results add up to 100 percent, apart from rounding.
// Things that never came have no entry.
std::map<int, double> percents(int (*draw)(), int times) {
    std::map<int, double> found;
    for (int i = 0; i < times; ++i) found[draw()] += 100.0 / times;
    return found;
}

TEST(Lottery, ThePrizesAddUpToThePot) {
    using Prizes = std::array<std::int64_t, 5>;
    EXPECT_EQ(DistributeFromFixedFirstPrize(1'000'000), (Prizes{1'000'000, 100'000, 10'000, 1000, 100}));
    // The lower prizes are cut to whole numbers, 1234, 123, 12 and 1. The first gets 12,346
    // instead of 12,345, so that the five add up to 13,716.
    EXPECT_EQ(DistributeFromFixedFirstPrize(12'345), (Prizes{12'346, 1234, 123, 12, 1}));
    EXPECT_EQ(DistributeFromFixedFirstPrize(-5), Prizes{});
    // Times 11,111 this is 9,223,372,036,854,785,025, just above what an int64_t holds. The sum
    // must then stop at the limit instead of wrapping around. The std::int64_t{} below keeps
    // accumulate from adding in int.
    const Prizes huge = DistributeFromFixedFirstPrize(830'111'784'434'775);
    EXPECT_EQ(std::accumulate(huge.begin(), huge.end(), std::int64_t{}), INT64_MAX);
}

TEST_F(DrawsTest, ThingsComeAsOftenAsTheirChancesSay) {
    const struct {
        int (*draw)();
        std::map<int, double> expected;
    } cases[]{
        {GetRandomAlpaca, {{12, 18}, {59, 18}, {66, 1.43}, {74, 0}}},
        {GetRandomAlpaca2, {{12, 17}, {66, 1.21}, {84, 1}, {78, 0.5}, {67, 0}}},
        {GetRandomAlpaca4, {{60, 8.25}, {78, 8.25}, {67, 1}, {12, 0}}},
        {GetRandomAlpaca_Promo, {{60, 10}, {19, 4.83}, {73, 0.5}}},
        {GetRandomAlpaca3, {{12, 17.19}, {60, 0.98}, {122, 0.21}}},
        {[] { return static_cast<int>(DrawPrize()); }, {{18, 93.89}, {23, 5}, {22, 1}, {21, 0.1}}},
        {drawPetRank, {{1, 53}, {2, 43}, {3, 3}, {4, 0.8}, {5, 0.2}}},
        {drawSpecialPetRank, {{2, 0}, {3, 85}, {4, 13}, {5, 2}}},
    };
    for (const auto& [draw, expected] : cases) {
        auto found = percents(draw, 50'000);
        // The tolerance grows with the root of the chance, as chance itself does: 18 percent may
        // be off by 0.85, about five standard deviations at 50,000 draws. At 0 percent it is 0, so
        // such a thing must not come even once.
        for (auto [thing, percent] : expected) EXPECT_NEAR(found[thing], percent, 0.2 * std::sqrt(percent)) << thing;
    }
}

TEST_F(DrawsTest, OffersLeaveOutTodaysAndThoseOfEvents) {
    // Hair, costume and accessory of today, in this order. They and the pet costume below head the
    // first four lists of what must not come.
    saved().Settingdata.Save_TodayCos = {2, 3, 4};
    saved().Settingdata.Save_TodayPetCos = 5;
    const std::pair<int (*)(), std::vector<int>> cases[]{
        {GetRandomHairIndex, {2, 0, 148, 195, 252}},
        {GetRandomCosIndex, {3, 69, 142, 190, 208, 237}},
        {GetRandomAccIndex, {4, 0, 109, 168}},
        {GetRandomPetCosIndex, {5, 1, 22, 55}},
        {GetItemIndex, {2, 3, 4, 7}},
        {GetRandomPetIndex, {7, 11, 25}},
    };
    for (const auto& [draw, never] : cases) {
        const auto found = percents(draw, 1000);
        // Guards against a draw that keeps giving the same few things and so leaves the rest out
        // by accident.
        EXPECT_GT(found.size(), 5u);
        for (int uid : never) EXPECT_FALSE(found.contains(uid)) << uid;
    }
}

TEST_F(DrawsTest, TheLastRecipeIsFound) {
    EXPECT_EQ(Pantry::GetHandTool(), Item::Smartphone);
    auto& recipes = saved().Recipedata.Get;
    std::ranges::fill(recipes, 0);
    // Food comes from known recipes, so knowing none gives none.
    EXPECT_EQ(Pantry::GetRandomFood(), Pantry::none);
    std::ranges::fill(recipes, 1);
    EXPECT_EQ(Pantry::GetRandomRecipe(), Pantry::none);
    // The one recipe still to be found, so fifty draws must agree on it. The clean draw below
    // finds nothing, as this one is not of its kind.
    recipes.at(46) = 0;
    EXPECT_EQ(percents(Pantry::GetRandomRecipe, 50).size(), 1u);
    EXPECT_EQ(Pantry::GetRandomRecipe_fun(), 46) << "a doughnut is fun";
    EXPECT_EQ(Pantry::GetRandomRecipe_clean(), Pantry::none);
}

}  // namespace
