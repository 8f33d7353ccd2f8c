#include "GameTest.h"
#include "data/records/ItemData.h"
#include "data/records/MessageData.h"
#include "data/records/NpcloveData.h"
#include "data/save/DataManager.h"
#include "endings/graduation/Bonds.h"
#include "endings/graduation/FinalScore.h"
#include "endings/graduation/PotionCart.h"
#include "hub/floor/Bag.h"
#include "hub/floor/Things.h"
#include "online/ranking/RunScores.h"

namespace {

using GraduationTest = GameTest;
using namespace Friend;

MessageData& with(int person) { return MessageList::MessageDataDic[person]; }

TEST_F(GraduationTest, WhoComesAndWhoGetsAPage) {
    const struct {
        int mum, dad;
        bool mumComes, dadComes, proud;
    } families[]{{-10, -11, true, false, false},
                 {-11, 0, false, true, false},
                 {25, 24, true, true, false},
                 {25, 25, true, true, true}};
    for (const auto& [mum, dad, mumComes, dadComes, proud] : families) {
        with(Mum).Love = mum, with(Dad).Love = dad;
        const Guests guests = graduationGuests();
        EXPECT_EQ(std::tie(guests.mum, guests.dad, guests.proud), std::tie(mumComes, dadComes, proud)) << mum << dad;
    }

    for (const auto& [person, love] :
         {std::pair(ProfGinger, 300), {Elio, 200}, {Nora, 199}, {Timo, 299}, {Lila, 300}, {Rosa, 200}, {Mika, 900}})
        with(person).Love = love;
    EXPECT_EQ(graduationGuests().friends, (std::vector{Elio, Timo, Lila, Rosa}));
    saved().NPCInfodata.NPCLove[Mika] = true;
    EXPECT_EQ(graduationGuests().friends, (std::vector{Mika, Elio, Timo, Lila}));
    EXPECT_EQ(goodFriends(), (std::vector{ProfGinger, Lila, Mika}));
}

TEST_F(GraduationTest, AHappyEndingTakesAllDatesAndLoveEnough) {
    saved().NPCInfodata.NPCLove[Hugo] = true;
    NpcloveList::NpcloveDataDic[Hugo];
    saved().NPCInfodata.NPC11Mry = {true, true, true, false};
    with(Hugo).Love = 1500;
    EXPECT_FALSE(happyEndingWith());
    saved().NPCInfodata.NPC11Mry[3] = true;
    EXPECT_EQ(happyEndingWith(), Hugo);
    with(Hugo).Love = 1499;
    EXPECT_FALSE(happyEndingWith());
}

TEST_F(GraduationTest, CouplesLoveEachOtherAndAreFree) {
    saved().NPCInfodata.NPCLove[Elio] = true;
    with(Rosa).Lovedata = {{{Nora, 450}, {Lila, 450}, {Elio, 500}, {Mum, 500}, {Mika, 500}}};
    with(Nora).Lovedata = with(Elio).Lovedata = with(Mum).Lovedata = {{{Rosa, 450}}};
    with(Lila).Lovedata = {{{Rosa, 449}}};
    with(Timo).Lovedata = {{{Hugo, 450}}};
    with(Hugo).Lovedata = {{{Timo, 450}}};
    EXPECT_EQ(findCouples(), (Couples{{Nora, Rosa}, {Timo, Hugo}}));
    EXPECT_FALSE(hasCoupleOverlap({{6, 9}, {7, 11}, {9, 11}}));
    EXPECT_TRUE(hasCoupleOverlap({{6, 9}, {9, 11}}));
}

TEST_F(GraduationTest, TheScoreHasSixParts) {
    saved().Albumdata = {.OTL = {1, 2}, .NowGetOTL = {3}, .Ending = {0}, .OTL_AlbaEx = 30, .OTL_ClassEx = 12};
    NpcloveList::NpcloveDataDic[Timo].Memory = {14, 16};
    saved().GradeData.TotalScore = {"A", "B"};
    saved().Skilldata = {.D_Game = 77, .S_Cook = 9000, .S_Power = 1000};
    with(Mum).Love = -20, with(Timo).Love = 520;

    std::vector<double> points;
    for (const auto& part : finalScore().parts) points.push_back(part.points);
    EXPECT_EQ(points, (std::vector<double>{1000, 1000, 7000, 210, 10'000, 500}));
    EXPECT_FALSE(finalScore().parts[4].capped);
    ++saved().Skilldata.S_Study;
    EXPECT_TRUE(finalScore().parts[4].capped);
    EXPECT_EQ(finalScore().total(), 19'710);
}

TEST(PotionCartTest, HeartsAreNeitherLostNorOverspent) {
    EXPECT_EQ(PotionCart(99, 0).most(), 0);
    EXPECT_EQ(PotionCart(70, 1).most(), 1);

    PotionCart cart(650, 0);
    cart.add(Item::SuperPayPotion, 4);
    cart.add(Item::SuperPepPotion, 10);
    cart.add(Item::SuperPepPotion, 1);
    ASSERT_EQ(cart.rows().size(), 2u);
    EXPECT_EQ(cart.heartsLeft(), 50);
    cart.remove(0);
    EXPECT_EQ(cart.heartsLeft(), 450);
}

TEST_F(GraduationTest, TheRarestCreatureIsShownOnTheBoard) {
    EXPECT_EQ(proudestCreature(), -1);
    addItem(Item::DaisyAlpaca, 900);
    addItem(Item::GoldenAlpaca, 5);
    addItem(Item::PuddingDragon, 3);
    EXPECT_EQ(proudestCreature(), Item::GoldenAlpaca);
    addItem(Item::PuddingDragon, 2);
    EXPECT_EQ(proudestCreature(), Item::PuddingDragon);
}

}  // namespace
