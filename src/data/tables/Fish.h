#pragma once

// How rare the fish are

#include "data/tables/Ids.h"

inline constexpr auto fish_1star =
    ids<27>({2, 3, 5, 6, 8, 13, 14, 16, 17, 19, 20, {22, 24}, 27, {29, 31}, 36, 37, 41, 42, 49, 51, {56, 58}});
inline constexpr auto fish_2star = ids<18>({0, 1, 4, 7, 9, 11, 12, 15, 21, 25, 26, 28, 32, 39, 43, 47, 50, 52});
inline constexpr auto fish_3star = ids<13>({10, 18, {33, 35}, 38, 40, {44, 46}, 48, 53, 54});
inline constexpr auto fish_4star = ids<1>({59});
inline constexpr std::span<const int> fishByStars[]{fish_1star, fish_2star, fish_3star, fish_4star};

// Any other fish has none.
constexpr int GetFishStar(int uid) {
    for (int stars = 1; const auto fish : fishByStars) {
        if (contains(fish, uid)) return stars;
        ++stars;
    }
    return 0;
}
