/*
 * Tests the score boards from the sort key up to the server. The fixture fills a board as the
 * operator, posts scores as the player and reads the stored JSON back past the game, so that the
 * client's cache can't hide what was really written. Further tests cover that cache, the reading
 * of malformed rows and the operator's repair and trimming of a board.
 */
#include "OnlineTest.h"
#include "data/save/DataManager.h"
#include "engine/platform/WallClock.h"
#include "online/ranking/RankingCleaner.h"
#include "online/ranking/RankingManager.h"

struct RankingTest : OnlineTest {
    // The base constructor has already opened the game by now, which this and the user id below
    // need.
    RankingManager& boards = *hub().ranking;
    const std::string me = rankingUserId();

    bool post(RankingScore score) { return result(boards.SubmitScore(std::move(score))); }

    // With the scores 100, 101 … of long ago
    static void fill(const std::string& name, int players) {
        json entries;
        for (int i = 0; i < players; ++i)
            entries["other" + std::to_string(i)] = {
                {"score", 100 + i}, {"timestamp", 1000}, {"rankSort", CreateRankSort(100 + i, 1000)}};
        putOnBoard(name, entries);
    }
};

TEST(RankingRules, KeysAndAmounts) {
    // The score is padded to 20 digits and the time is taken from 9999999999, here leaving
    // 8299999999. Of two equal scores the earlier therefore has the greater key.
    EXPECT_EQ(CreateRankSort(1234, 1700000000), "00000000000000001234_8299999999");
    // Negative scores and times count as 0, and a time with more than ten digits leaves 0, so the
    // key keeps its width.
    EXPECT_EQ(CreateRankSort(-5, -7), "00000000000000000000_9999999999");
    EXPECT_EQ(CreateRankSort(INT64_MAX, 10'000'000'000), "09223372036854775807_0000000000");
    EXPECT_EQ(NormalizeGameMode(""), "TotalScore");
    // 0x1p63 is one more than INT64_MAX and the first positive double that no longer fits, so it
    // has to be clamped before the conversion.
    const std::pair<double, std::int64_t> amounts[]{
        {-3, 0}, {12.9, 12}, {NAN, 0}, {0x1p63, INT64_MAX}, {INFINITY, INT64_MAX}};
    for (auto [amount, score] : amounts) EXPECT_EQ(ConvertToLongWithClamp(amount), score) << amount;
}

TEST_F(RankingTest, ABetterScoreJoinsAFullBoardAndAnEqualOneDoesNot) {
    fill(Board::Money, 25);
    // The lowest of the 25 rows has 100: a score equal to it stays out, and 101 gets in.
    EXPECT_FALSE(post({Board::Money, 100}));
    EXPECT_EQ(board("Money/" + me), nullptr);
    EXPECT_TRUE(post({Board::Money, 101}));

    // One row fewer leaves a free place, which even a score of 0 may take.
    fill(Board::House, 24);
    EXPECT_TRUE(post({Board::House, 0}));
}

TEST_F(RankingTest, AnEntryNeverFallsAndAnEqualScoreKeepsItsTime) {
    saved().Characterdata.Me_Name = "Ann";
    // Doubles just below 2^63 lie 1024 apart, so scores this close stay distinct only if they are
    // handled as integers all the way.
    ASSERT_TRUE(post({"PetContest", INT64_MAX - 1, -1, RankingPetVisualData{1, 2, 3, 4, 0}}));
    json entry = board(Board::Pets + "/" + me);
    EXPECT_EQ(entry["score"], INT64_MAX - 1);
    EXPECT_EQ(entry["petLeg"], 4);

    // An hour later a rewritten timestamp would differ from the first one, which makes it visible
    // whether the time was kept.
    wallClock().set(wallClock().local() + std::chrono::hours(1));
    saved().Characterdata.Me_Name = "Bea";
    EXPECT_FALSE(post({Board::Pets, INT64_MAX - 2}));
    EXPECT_EQ(board(Board::Pets + "/" + me), entry);
    // An equal score renews the name and bird but leaves time, sort key and pet look as they were.
    EXPECT_TRUE(post({Board::Pets, INT64_MAX - 1, 67}));
    entry.update({{"userName", "Bea"}, {"bird", 67}});
    EXPECT_EQ(board(Board::Pets + "/" + me), entry);
    EXPECT_TRUE(post({Board::Pets, INT64_MAX}));
    EXPECT_GT(board(Board::Pets + "/" + me)["timestamp"], entry["timestamp"]);

    EXPECT_FALSE(result<bool>(boards.TryUpdateRankingScoreAndClean("somebody", {Board::Money, 5})));
}

TEST_F(RankingTest, BoardsThatLoadTogetherKeepTheirOwnRowsUntilAScoreIsPosted) {
    fill(Board::Money, 25);
    fill(Board::House, 2);
    // Both requests are under way before either is awaited, and they are awaited in the other
    // order, so mixed-up answers would show.
    const auto money = boards.top20(Board::Money), house = boards.top20(Board::House);
    EXPECT_EQ(result(house)->size(), 2u);
    EXPECT_EQ(result(money)->size(), 20u);
    EXPECT_EQ(result(money)->front().Score, 124);

    fill(Board::House, 3);
    // The server has three rows by now, but the kept answer still has two. Posting drops it, and
    // the next load finds three strangers and the player.
    EXPECT_EQ(result(boards.top20(Board::House))->size(), 2u);
    post({Board::House, 1});
    EXPECT_EQ(result(boards.top20(Board::House))->size(), 4u);

    link.reset();
    // A failed load gives no list, and nothing is cached for it.
    EXPECT_FALSE(result(boards.top20(Board::Arena)));
    EXPECT_FALSE(boards.cached(Board::Arena));
}

TEST_F(RankingTest, WhatStrangersWroteIsMadeSafe) {
    const RankingList rows = readBoard(Board::Money, R"({
        "broken": 5,
        "odd": {"score": "many", "userName": 7, "hair": 99999, "acc": -1, "bird": 4000, "petHead": 1},
        "noTime": {"score": 9, "timestamp": 0, "userName": "<size=99>Big and very long"},
        "second": {"score": 9.0, "timestamp": 20, "petHead": 1, "petCostume": 1, "petAcc": 0, "petLeg": 99, "petWing": 0},
        "winner": {"score": 9, "timestamp": 10, "petHead": 1, "petCostume": 2, "petAcc": 0, "petLeg": 3, "petWing": 0}})");
    // "broken" isn't an object and is dropped. The three scores of 9 follow their times, 10 before
    // 20 before none, and "odd" comes last because its score reads as 0.
    ASSERT_EQ(rows.size(), 4u);
    EXPECT_EQ(rows[0].Pet, (RankingPetVisualData{1, 2, 0, 3, 0}));
    EXPECT_EQ(rows[1].UserId, "second");
    // A pet look counts only as a whole: "second" has a leg out of range and "odd" has nothing but
    // a head.
    EXPECT_FALSE(rows[1].Pet || rows[3].Pet);
    // Signs and spaces are dropped and the rest is cut to ten characters.
    EXPECT_EQ(rows[2].UserName, "size99Biga");
    EXPECT_EQ(std::tuple(rows[3].Score, rows[3].Hair, rows[3].Acc, rows[3].Bird), std::tuple(0, 0, 0, 0));
}

TEST_F(RankingTest, TheOperatorMendsAndTrimsABoard) {
    const std::string keyWithoutTime = CreateRankSort(7, RankingEntry::NO_TIMESTAMP_SORT_VALUE);
    putOnBoard(Board::Money,
               {{"old", {{"score", 7}, {"rankSort", keyWithoutTime}}}, {"older", {{"score", 3}, {"timestamp", 5}}}});
    // The timestamp has to come first, because the second pass builds the key from it: "old" gets
    // time 0 and then the key for 7 and 0.
    result<void>(RankingCleaner::AddTimestampToExistingData(Board::Money));
    result<void>(RankingCleaner::AddRankSortToExistingData(Board::Money));
    EXPECT_EQ(board("Money/old"), json({{"score", 7}, {"timestamp", 0}, {"rankSort", CreateRankSort(7, 0)}}));
    EXPECT_EQ(board("Money/older/rankSort"), CreateRankSort(3, 5));

    // The scores 7, 5 and 3 exceed the limit of 2, so the 3 is removed.
    EXPECT_TRUE(post({.board = Board::Money, .score = 5, .maxRankCount = 2, .doClean = true}));
    EXPECT_EQ(board("Money/older"), nullptr);
    // Without the operator's token the post still succeeds, but nothing is trimmed: 7 and 6 both
    // stay despite the limit of 1.
    unsetenv("DANDELION_OPERATOR_TOKEN");
    EXPECT_TRUE(post({.board = Board::Money, .score = 6, .maxRankCount = 1, .doClean = true}));
    EXPECT_EQ(board("Money").size(), 2u);
}
