#pragma once

// What may be collected and drawn

#include "data/tables/Ids.h"

// Never collected and never drawn. The accessories name 108 twice, and their number counts in the collection.
inline constexpr auto NoGetHair = ids<78>({0, 1, 29, {31, 33}, {35, 50}, {88, 92}, {136, 142}, {196, 203}, {252, 287}});
inline constexpr auto NoGetCos =
    ids<92>({0, 69, {71, 75}, {112, 114}, {116, 132}, 135, 137, 141, {191, 207}, {219, 231}, {238, 269}});
inline constexpr auto NoGetAcc = ids<104>(
    {0, {73, 76}, 82, 84, {86, 108}, 108, {110, 120}, {122, 127}, {129, 131}, 134, {147, 151}, 162, 163, {168, 212}});
inline constexpr auto NoGetpetAcc = ids<5>({0, 1, 22, 54, 55});

inline constexpr auto GetPet = ids<10>({{0, 6}, {8, 10}});                   // normal pet draw
inline constexpr auto GetpremiumPet = ids<17>({{0, 6}, {8, 10}, {25, 31}});  // with the super pet ticket
inline constexpr auto NoPet = ids<15>({7, {11, 24}});                        // never picked at random

// Rewards of the long collections, one a tier
inline constexpr auto Collection_eventNum = ids<7>({{199, 205}});   // clothes, for achievement cards
inline constexpr auto Collection_endingNum = ids<7>({{113, 119}});  // accessories, for endings
inline constexpr auto Collection_arenaNum = ids<7>({{120, 126}});   // accessories, for arena matches

// Looks of the crowd
inline constexpr auto DummyHair_M = ids<7>({32, 36, 37, 40, 41, 44, 45});
inline constexpr auto DummyHair_F = ids<7>({33, 34, 35, 38, 39, 42, 43});
inline constexpr auto DummyCos_M = ids<6>({118, 119, 122, 123, 126, 127});
inline constexpr auto DummyCos_F = ids<3>({117, 120, 121});

inline constexpr auto ItemGetNum = ids<9>({{2, 6}, {8, 11}});  // the item shop's offers of the day

// How many there are of each kind, and how many of them can be collected
inline constexpr int HairCountMax = 293, CosCountMax = 270, AccCountMax = 213, PetAccCountMAX = 60, FishCountMax = 60;
inline constexpr int MyHairMax = HairCountMax - NoGetHair.size(), MyCostumeMax = CosCountMax - NoGetCos.size(),
                     MyAccMax = AccCountMax - NoGetAcc.size(), PetCostumeMax = PetAccCountMAX - NoGetpetAcc.size();

// How many a player can own; more room for pets and foods can be bought
inline constexpr int PetMax = 100, FoodMax = 50, ItemMax = 500;
