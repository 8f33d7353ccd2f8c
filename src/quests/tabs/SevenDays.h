#pragma once

// Two gifts for each of seven real days on which the player looks at the board, however far apart they are.

#include <span>

#include "hub/floor/Rewards.h"

inline constexpr int boardDays = 7;

enum class GiftColumn { Free, Special };
inline constexpr GiftColumn giftColumns[]{GiftColumn::Free, GiftColumn::Special};

struct DayGift {
    Reward reward;
    std::span<const int> anyOf = {};  // the item is drawn from these when it is given
    int word = 0, rarity = 0;         // what such a draw is called
};

// Days count from 0.
const DayGift& giftOf(GiftColumn column, int day);
bool giftTaken(GiftColumn column, int day);
bool dayReached(int day);
void takeGift(GiftColumn column, int day);  // if it can be

void week7Q_TimeCheck();  // on a new date the next day; after the last, all that was left and a new week

bool CanGetAnyTodayWeek7Reward();
bool sevenDaysWait();  // that, or a look would bring a new day
