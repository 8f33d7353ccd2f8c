#pragma once

// Small fixed tables that several features read

#include <array>

#include "engine/base/Vec.h"

// Goals of the seven monthly quests (the last one is play time in seconds) and Rosa's three
inline constexpr std::array SpacialMAX{10000.f, 10000.f, 10000.f, 10000.f, 3.f, 5.f, 180000.f};
inline constexpr std::array NPCQ_9_MAX{300, 100, 10};

inline constexpr std::array MAXGrade{1500, 1800, 2100, 2400};  // full score of a semester, by school year

// Icon of each craze. The last one is never drawn.
inline constexpr std::array num_myboom{41, 40, 44, 25, 97, 38, 64, 65, 66, 4, 164};

// Work clothes and accessory of each job; -1 is none
inline constexpr std::array Alba_CloNum{73, 74, 72, 71, 141, 254, 130, 112, 69, -1, 132, 133, 131, 27, 113};
inline constexpr std::array Alba_AccNum{-1, 73, 171, -1, -1, -1, -1, 76, 56, -1, -1, -1, 74, 80, 75};

// Potions that work at a time, beyond two, by house. One entry more than there are houses: the real-estate app looks
// at the next one.
inline constexpr std::array PotionSlotAdd{0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 1, 1, 2, 2, 2, 2, 2, 2, 3, 3, 3, 3, 3, 3, 3};

// Where each friend stands in the friends' ending
inline constexpr std::array<Vec2, 13> FriendEndingPos{{{-21.0f, -4.6f},
                                                       {17.2f, 12.8f},
                                                       {21.4f, -4.4f},
                                                       {-16.7f, -3.6f},
                                                       {0.8f, 12.8f},
                                                       {-21.7f, 7.2f},
                                                       {-21.0f, 17.2f},
                                                       {21.5f, 10.3f},
                                                       {-20.4f, -7.0f},
                                                       {18.0f, -4.6f},
                                                       {0.0f, 12.7f},
                                                       {21.7f, 9.2f},
                                                       {-1.4f, 16.2f}}};

// The highest rank of a piece of furniture (0 to 25) in a house (0 to 24); 0 while the house has no room for it
int furnitureCap(int kind, int house);
