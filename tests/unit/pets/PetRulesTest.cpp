/*
 * Tests the rules for raising, breeding, sending out and playing with pets, mostly by calling the
 * rule and reading the saved game or the pet dictionary afterwards. Pets are put straight into the
 * dictionary with own, so each test starts from a known set. Where chance decides, a rule is
 * repeated often enough that its spread or its single possible result can be checked.
 */
#include <set>

#include "GameTest.h"
#include "data/records/PetData.h"
#include "data/save/DataManager.h"
#include "engine/base/Random.h"
#include "hub/floor/Bag.h"
#include "hub/floor/Cards.h"
#include "pets/NewPet.h"
#include "pets/breeding/Breeding.h"
#include "pets/centre/Trips.h"
#include "pets/contest/Contest.h"
#include "pets/raising/Enhancement.h"
#include "world/player/isPlayerPet.h"

struct PetRulesTest : GameTest {
    static PetData& own(const std::string& code, int rank) {
        PetData& pet = PetList::PetDataDic[code];
        pet.Code = code;
        pet.Rank = rank;
        return pet;
    }
};

TEST_F(PetRulesTest, ThreeSpeciesEarnByTheirStars) {
    for (auto [species, rank, amount] : {std::tuple{7, 1, 30}, {7, 3, 120}, {39, 5, 480}, {9, 5, 50}, {8, 5, 0}})
        EXPECT_EQ(earningsOfPet(species, rank), amount) << species << " " << rank;
}

TEST_F(PetRulesTest, OnlyIdlePetsOfTheSameRankCanBeGiven) {
    PetData& pet = own("pet", 1);
    for (const char* code : {"a", "b", "works", "away"}) own(code, 1);
    own("favourite", 1).SP = true;
    own("better", 2);
    saved().Characterdata.PlayerPetInfo_alba = {"works"};
    saved().StatData.PetCenterPet[1] = "away";

    using Codes = std::vector<std::string>;
    // The others drop out for one reason each: a job, a trip, the SP mark, a different rank, or
    // being the pet that is to be raised.
    EXPECT_EQ(whoCanBeGivenFor(pet), (Codes{"a", "b"}));
    // These fail in turn for one pet too few, the same pet twice, a pet at work, the pet itself,
    // and too many with one away.
    for (const Codes& given : {Codes{"a"}, {"a", "a"}, {"a", "works"}, {"a", "pet"}, {"a", "b", "away"}})
        EXPECT_FALSE(EnhancePetSetting(pet, given)) << testing::PrintToString(given);
    // A refusal must cost nothing: the rank stays 1 and all seven pets are still there.
    EXPECT_EQ(std::tuple(pet.Rank, PetList::PetDataDic.size()), std::tuple(1, 7u));
}

TEST_F(PetRulesTest, AChildTakesBodyAndTailFromOneParentAndAHeadLikeEithers) {
    const PetData dog{.Kind = "Dog", .Name = "", .Code = "dog", .Head = 24, .Body = 19, .Leg = 3, .Tail = 2, .Acc = 9};
    const PetData cat{.Kind = "Cat", .Name = "", .Code = "cat", .Head = 1, .Body = 2, .Leg = 4, .Wing = 1, .Tail = 5};
    const auto children = GenerateAllBreedPreviews(dog, cat);
    EXPECT_EQ(children.size(), 2u * 5 * 2);
    std::set<int> heads;
    for (const auto& [kind, look] : children) {
        heads.insert(look.head);
        const auto rest = std::tuple(kind, look.leg, look.tail, look.accessory);
        // The body tells which parent a child follows, and kind, leg and tail must fit it. The
        // dog's accessory 9 isn't passed on, and the cat's tail 5 comes out as 0.
        EXPECT_EQ(rest, look.body == 19 ? std::tuple("Dog", 3, 2, 0) : std::tuple("Cat", 4, 0, 0));
    }
    // The cat's head 1, the dog's 24 and three more that go with it, which makes the five counted
    // above.
    EXPECT_EQ(heads, (std::set{1, 24, 25, 26, 27}));
    // The same parents must give the same list in the same order each time.
    EXPECT_TRUE(std::ranges::equal(children, GenerateAllBreedPreviews(dog, cat), {}, &PetBreedPreviewItem::look,
                                   &PetBreedPreviewItem::look));
    EXPECT_EQ(GenerateAllBreedPreviews(cat, cat).size(), 1u);
}

TEST_F(PetRulesTest, OneChildInTenOfTheFirstSpeciesHasWings) {
    EXPECT_EQ(BuildAvailableBuffList(3, 3), (std::vector{3, 28}));
    // 28 joins the parents' own numbers, but isn't listed twice when a parent already has it.
    EXPECT_EQ(BuildAvailableBuffList(7, 28), (std::vector{7, 28}));
    std::map<int, int> born;
    for (int child = 0; child < 4000; ++child) ++born[InheritBuffNum(6, 7)];
    EXPECT_EQ(born.size(), 3u);
    // Of 4000 children a tenth is 400, and the other 3600 are split evenly between 6 and 7. The
    // margins are almost four standard deviations, about 19 and 32, so chance alone rarely fails
    // the test.
    EXPECT_NEAR(born[31], 400, 70);
    EXPECT_NEAR(born[6], 1800, 120);
}

TEST_F(PetRulesTest, OnePairIsBredAtATimeAndTheChildHasTheLowerRank) {
    for (auto [code, rank] : {std::pair{"a", 5}, {"b", 2}, {"c", 1}, {"d", 1}}) own(code, rank);
    EXPECT_EQ(BreedCost(5, 2).amount, 500'500'000);
    EXPECT_FALSE(breed("a", "gone"));
    EXPECT_TRUE(breed("a", "b"));
    // "c" and "d" are refused because the first pair is still being bred.
    EXPECT_FALSE(breed("c", "d"));
    const BrideData& child = saved().BrideData;
    // The child has rank 2, the lower of 5 and 2. The parents have left the dictionary, so only
    // "c" and "d" remain.
    EXPECT_EQ(std::tuple(child.Rank, child.Week, child.Ex, PetList::PetDataDic.size()), std::tuple(2, 4, 1, 2u));
}

TEST_F(PetRulesTest, TheTripToTownBringsFoodWhenEveryRecipeIsKnown) {
    std::ranges::fill(saved().Recipedata.Get, 1);
    const int room = foodRoom();
    for (int trip = 0; trip < 10; ++trip) fetchFromTrip(Trip::MainStreet);
    // With nothing left to learn, every trip brings one piece of food and takes one free place.
    EXPECT_EQ(foodRoom(), room - 10);

    saved().Recipedata.Get[7] = 0;
    // A single unknown recipe has to turn up within ten trips.
    for (int trip = 0; trip < 10; ++trip) fetchFromTrip(Trip::MainStreet);
    EXPECT_EQ(saved().Recipedata.Get[7], 1);
}

TEST_F(PetRulesTest, LoveMakesJumpsSaferUpToALimit) {
    // The chance is 50 plus a hundredth of the love, held between 50 and 90: 150 gives 51.5, and
    // 4000 already reaches the limit.
    for (auto [love, chance] : {std::pair{-5.f, 50.f}, {0, 50}, {150, 51.5}, {4000, 90}, {9999, 90}})
        EXPECT_FLOAT_EQ(jumpChance(love), chance);
    EXPECT_EQ(playUnseen(0), 0);
    // Even when no jump can fail, the game ends, at 1000.
    EXPECT_EQ(playUnseen(100), 1000);
}

TEST_F(PetRulesTest, PrizesGrowWithTheSteps) {
    // What tells the tiers apart: their money, or else their pet tickets
    for (auto [step, amount] : {std::pair{0, 100'000},
                                {5, 100'000},
                                {6, 1'000'000},
                                {10, 1'000'000},
                                {11, 5'000'000},
                                {20, 5'000'000},
                                {21, 3},
                                {30, 3},
                                {31, 5},
                                {1000, 5}}) {
        // A draw may hold other prizes too, so only money and pet tickets are gathered. A hundred
        // draws must yield a single amount, and the steps stand on both sides of each change of
        // tier.
        std::set<std::int64_t> amounts;
        for (int game = 0; game < 100; ++game)
            for (const Reward& prize : drawPrize(step))
                if (prize.kind == RewardKind::Money || prize.kind == RewardKind::PetTicket)
                    amounts.insert(prize.amount);
        EXPECT_EQ(amounts, std::set<std::int64_t>{amount}) << step;
    }
    countGame(10);
    EXPECT_EQ(std::tuple(earned(163), earned(167), earned(168), saved().Goodsdata.MiniPoint),
              std::tuple(true, true, false, 0));
}
