#pragma once

// Creatures are items: these are their numbers.

#include "data/tables/Ids.h"

inline constexpr auto CreatureList =
    ids<40>({{24, 27}, 0, 1, {19, 23}, 12, {56, 67}, {73, 80}, 122, {81, 84}, {125, 127}});
// Those of the creature book, in its order: all but the four tin toys
inline constexpr auto NowUseCreatureList =
    ids<36>({0, 1, 19, 12, 20, 21, 26, 27, {56, 67}, {73, 80}, 122, {81, 84}, {125, 127}});

inline constexpr auto CreatureRank_nomal = ids<5>({12, {56, 59}});
inline constexpr auto CreatureRank_rare = ids<11>({{60, 66}, {81, 84}});
inline constexpr auto CreatureRank_super = ids<15>({0, 1, 19, 20, 21, 26, 27, {74, 78}, 122, 126, 127});
inline constexpr auto CreatureRank_epic = ids<5>({67, 73, 79, 80, 125});

inline constexpr auto DecoItemMonthNum =
    ids<12>({126, 127, 26, 21, 12, 0, 19, 74, 1, 27, 27, 122});  // of the month, January first
