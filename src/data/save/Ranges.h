#pragma once

#include <string>

struct SaveFile;

// The JSON of a file as the game can use it: short lists are padded, numbers that lead nowhere are brought into range
// or left out, and all that is sound stays. Features index with what they find in the saved game, and need no guards.
// The data tables have to be read before.
std::string withinRanges(const SaveFile& file, const std::string& json);

// How many drawings there are to choose from
struct LookCounts {
    static constexpr int birds = 53, heads = 49, bodies = 36, legs = 10, wings = 5, tails = 7;
};
