/*
 * Follows a match from the cards dealt out of the bag to the summons, the clock and the score, and
 * then the knockback of a figure. Match is driven directly through pass, which takes seconds, so
 * those tests need no real time. The bag belongs to the game of the fixture, and it decides how
 * strong a card is.
 */
#include "creatures/Rarity.h"
#include "creatures/arena/Match.h"

#include "../GameTest.h"
#include "creatures/monsters/Hittable.h"
#include "engine/ui/Canvas.h"
#include "hub/floor/Bag.h"

namespace {

constexpr int hedgehog = 56, squirrel = 57, raccoon = 60, tinMouse = 22;

using MatchTest = GameTest;

TEST_F(MatchTest, CardsGrowWithRarityAndCopies) {
    const struct {
        int creature, copies, attack, cost;
    } rows[]{
        {hedgehog, 3, 30, 10}, {raccoon, 3, 300, 30}, {74, 1, 10'000, 70}, {67, 3, 300'000, 120}, {tinMouse, 5, 0, 0}};
    // The bag keeps what each row adds, and the list of owned creatures after the loop counts on
    // it. That list runs from the attack of 300'000 down to 0.
    for (const auto& row : rows) {
        addItem(row.creature, row.copies);
        Match match;
        match.deal({row.creature});
        EXPECT_EQ(match.cards[0].Atk, row.attack) << row.creature;
        EXPECT_EQ(match.cards[0].Swpan, row.cost) << row.creature;
    }
    addItem(squirrel, 3);
    EXPECT_EQ(ownedCreatures(), (std::vector{67, 74, raccoon, hedgehog, squirrel, tinMouse}));
}

TEST_F(MatchTest, ASummonsIsPaidOnceAndCoolsDown) {
    Match match;
    match.deal({hedgehog, raccoon});
    // Two seconds bring 20 points. The raccoon costs 30 and is refused; the hedgehog costs 10 and
    // leaves 10.
    match.pass(2);
    EXPECT_FALSE(match.choose(1));
    EXPECT_FALSE(match.summon());

    ASSERT_TRUE(match.choose(0));
    EXPECT_EQ(match.summon()->UID, hedgehog);
    EXPECT_FALSE(match.summon()) << "a second tap in the same tick";
    EXPECT_EQ(match.currentExp(), 10);
    // Cooling takes five seconds: 4.5 are not enough, and another 0.5 are.
    match.pass(4.5);
    EXPECT_FALSE(match.isReady(0));
    match.pass(0.5);
    EXPECT_TRUE(match.isReady(0));

    EXPECT_EQ(match.remainingTime, 60) << "the lesson has no clock";
    match.begin();
    match.pass(59.5);
    // begin starts again from zero, as 59.5 seconds at 10 points each make 595 with nothing left
    // over from the lesson.
    EXPECT_EQ(match.currentExp(), 595);
    EXPECT_TRUE(match.runs());
    match.pass(1);
    EXPECT_FALSE(match.runs());
}

TEST(Match, SmokeFollowsTheScore) {
    // In these rows each digit after the second adds a cloud: 100 has three digits and gives one,
    // 1'000'000 has seven and gives five.
    for (auto [score, clouds] : {std::pair{-300, 0}, {99, 0}, {100, 1}, {9'999, 2}, {1'000'000, 5}}) {
        Match match;
        match.DAMAGE = score;
        EXPECT_EQ(match.smokeClouds(), clouds) << score;
    }
}

using KnockbackTest = GameTest;

TEST_F(KnockbackTest, GoesAlongOneAxisUpToAWallAndEndsOnACell) {
    Object& wall = layer("world").add("wall");
    wall.layer = Layer::Wall;
    wall.add<Collider>();
    wall.setPosition({-1, 0});
    // The longer axis wins, so 2, 1 goes right. A tie goes along y, no direction at all goes up,
    // and the wall on the left leaves the figure where it was.
    for (auto [direction, end] :
         {std::pair<Vec2, Vec2>{{2, 1}, {1, 0}}, {{1, -1}, {0, -1}}, {{0, 0}, {0, 1}}, {{-1, 0}, {0, 0}}}) {
        Object& figure = layer("world").add("figure");
        figure.start(Knockback(figure, direction, {3, 0.2}));
        run(0.5);
        EXPECT_EQ(figure.position(), end) << direction.x << " " << direction.y;
    }
}

}  // namespace
