#pragma once

// Numbers and signs, read off the English screen

#include <optional>
#include <string>

#include "data/tables/Year.h"
#include "hub/floor/Rewards.h"

class Object;

// The first number in these words. Money counts in the game's own units: "$12K 480" is 12,480,000.
double amountIn(const std::string& words);

// By how much a sum of money may differ from what is written for it
double roundingOf(double money);

bool showsIcon(Object& image, int icon);
std::optional<RewardKind> currencyOn(Object& sign);  // the picture before a price
std::optional<int> itemOn(Object& image);

// Currencies and items; nothing for a cell of anything else
std::optional<Reward> rewardOn(Object& cell);

struct Week {
    int year, month, week;  // from 1

    static Week shown();
    int turn() const { return (year - 1) * weeksOfYear + (month - 1) * weeksOfMonth + week - 1; }
};
