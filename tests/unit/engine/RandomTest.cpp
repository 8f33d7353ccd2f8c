/*
 * Draws a thousand numbers and checks their range: between(-2, 3) must reach every whole number
 * from -2 to 2 but not 3, and equal seeds give equal results.
 */
#include "engine/base/Random.h"

#include <gtest/gtest.h>

#include <set>

namespace {

TEST(RandomTest, KeepsToItsRanges) {
    Random made(7);
    std::set<int> seen;
    for (int i = 0; i < 1000; ++i) {
        seen.insert(dice().between(-2, 3));
        const float number = dice().real(0.5f, 0.6f);
        EXPECT_TRUE(number >= 0.5f && number <= 0.6f) << number;
    }
    EXPECT_EQ(seen, (std::set{-2, -1, 0, 1, 2}));
    EXPECT_EQ(dice().below(0), 0);
    EXPECT_EQ(Random(7).below(1'000'000), Random(7).below(1'000'000));
}

}  // namespace
