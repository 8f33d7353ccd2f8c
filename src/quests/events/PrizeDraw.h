#pragma once

#include <optional>
#include <span>
#include <vector>

#include "hub/floor/Rewards.h"

// So many of a thousand rolls win this prize. What no band covers is a blank.
struct Band {
    int perMille;
    Reward prize;
    std::span<const int> oneOf = {};  // the prize only stands for one of these
    std::optional<int> emblem = {};   // on show in its place
};
using Bands = std::vector<Band>;

inline constexpr Reward blank{RewardKind::Blank};

std::vector<int> hitsOn(const Bands& bands, int rolls);  // band by band, and then the blanks

Rewards drawOneByOne(const Bands& bands, int rolls);  // a cell for each roll, in the order of the bands
Rewards drawInSums(const Bands& bands, int rolls);    // a cell for each band that was hit
