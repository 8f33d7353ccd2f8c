#pragma once

#include "economy/rewards/RewardKinds.h"

// Rewards that came together, and that one page of the reward window tells of
struct Batch {
    std::vector<Gain> gains;
    int ItemMaxCheck = 0;  // a gem was paid for each one that met its cap
    bool counted = false;  // the counters show it already

    std::int64_t sum(RewardKind kind) const;
    bool has(RewardKind kind) const;
};

// Changes the saved game for all of them, with the gems for what met its cap and the cards that they earn. Winnings of
// the lottery are a second batch. A reward that can't be given is logged and left out.
std::vector<Batch> grantAll(const Rewards& rewards);
