/*
 * Checks rules that tie the game's tables together: how far furniture can grow at a house level,
 * and which lists a creature has to be in.
 */
#include "data/tables/GameTables.h"

#include <gtest/gtest.h>

#include "data/tables/Collections.h"
#include "data/tables/Creatures.h"

TEST(GameTables, FurnitureGrowsWithTheHouse) {
    EXPECT_EQ(furnitureCap(0, 0), 0) << "no room for a table yet";
    // The first argument is the piece of furniture, the second the level of the house.
    EXPECT_EQ(furnitureCap(0, 2), 5);
    EXPECT_EQ(furnitureCap(7, 24), 149);
    // The roommate's pieces are never better or worse than those of the first room.
    for (auto [second, first] : {std::pair{17, 7}, {18, 2}, {19, 9}, {20, 13}, {21, 12}, {22, 15}, {24, 23}, {25, 12}})
        EXPECT_EQ(furnitureCap(second, 24), furnitureCap(first, 24)) << second;
}

TEST(GameTables, EveryCreatureOfTheBookHasOneRank) {
    for (int uid : NowUseCreatureList) {
        // Each contains adds 0 or 1, so a sum of 1 rules out a missing rank as well as a double
        // one.
        const int ranks = contains(CreatureRank_nomal, uid) + contains(CreatureRank_rare, uid) +
                          contains(CreatureRank_super, uid) + contains(CreatureRank_epic, uid);
        EXPECT_EQ(ranks, 1) << uid;
        EXPECT_TRUE(contains(CreatureList, uid)) << uid;
    }
    for (int uid : DecoItemMonthNum) EXPECT_TRUE(contains(NowUseCreatureList, uid)) << uid;
    for (int pet : GetPet) EXPECT_FALSE(contains(NoPet, pet)) << "the random pick would go on for ever: " << pet;
}
