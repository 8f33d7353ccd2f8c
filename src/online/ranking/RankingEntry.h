#pragma once

#include <cstdint>
#include <limits>
#include <optional>
#include <string>
#include <vector>

#include "server/data/BoardEntry.h"
#include "server/data/Boards.h"

struct RankingPetVisualData {
    int Head = 0, Costume = 0, Acc = 0, Leg = 0, Wing = 0;  // the costume is its body

    bool operator==(const RankingPetVisualData&) const = default;
};

struct PetLook;
PetLook lookOf(const RankingPetVisualData& pet);

// One row of a board. A stranger wrote it, but as it is read it is made safe: the name holds nothing but letters and
// digits, and every number of a look can be drawn.
struct RankingEntry {
    static constexpr std::int64_t NO_TIMESTAMP_SORT_VALUE = std::numeric_limits<std::int64_t>::max();

    std::string UserId, UserName;
    std::int64_t Score = 0;
    int Hair = 0, Costume = 0, Acc = 0;
    int Bird = 0;  // a look of the bird; on the boards of creatures and of the arena a creature
    std::optional<RankingPetVisualData> Pet;
    std::int64_t Timestamp = NO_TIMESTAMP_SORT_VALUE;
    std::string RankSort;
};
using RankingList = std::vector<RankingEntry>;

std::string NormalizeGameMode(const std::string& board);

using server::CreateRankSort;

// All entries of a board's JSON, the first place first. What is no entry is left out.
RankingList readBoard(const std::string& board, const std::string& json);

// A score from an amount of any size; what is no number counts as nothing.
std::int64_t ConvertToLongWithClamp(double value);
