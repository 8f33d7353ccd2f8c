#pragma once

// The draws of the lottery, the boxes and the shops. None of them changes anything: the caller gives or offers what
// comes out.

#include <array>
#include <cstdint>
#include <span>

#include "data/tables/Ids.h"
#include "hub/floor/Rewards.h"

RewardKind DrawPrize();                                                           // of a scratch card, or its blank
std::array<std::int64_t, 5> DistributeFromFixedFirstPrize(std::int64_t jackpot);  // the first prize first

// What the surprise box holds, but for the Golden Alpaca of one box in a hundred
inline constexpr auto BoxRewardIds = ids<12>({{60, 66}, {74, 78}});

// Creatures
int GetRandomAlpaca();        // of the creature box
int GetRandomAlpaca2();       // of the deluxe box
int GetRandomAlpaca4();       // of the surprise box
int GetRandomAlpaca_Promo();  // of a coupon
int GetRandomAlpaca3();       // that the pet centre finds, by these chances:

struct CreatureChance {
    std::span<const int> creatures;
    float percent;
};
std::array<CreatureChance, 4> CalculatePercentsStatic();  // normal, rare, super, epic

// What can be collected, but for today's offer
int GetRandomHairIndex();
int GetRandomCosIndex();
int GetRandomAccIndex();
int GetRandomPetCosIndex();
int GetItemIndex();

int GetRandomPetIndex();
int drawAnyFood();  // whether its recipe is known or not
