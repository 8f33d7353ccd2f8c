#pragma once

#include "data/records/GoodsData.h"
#include "hub/floor/Rewards.h"

// Money, gems, stars and the eight tickets
struct Currency {
    RewardKind kind;
    int GoodsData::* held;  // none for money, which is no whole number
    int word;               // its name
    int emblem;
    int icon = -1;  // tickets have none
};

const Currency& currencyOf(RewardKind kind);  // throws for what one can't pay with

std::string inWords(Price sum);  // of money, gems or stars: $10, 20 gems

void showSign(class Image& image, RewardKind currency);  // what stands before an amount
