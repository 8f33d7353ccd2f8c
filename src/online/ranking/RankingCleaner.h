#pragma once

#include <string>

#include "engine/scene/Routine.h"

// The upkeep of a board. It changes other players' entries, so the server does it for its operator only.
namespace RankingCleaner {

RoutineOf<bool> RequestCleanRanking(std::string gameMode, int maxRankCount);  // keeps the best so many

// For entries from before there were times and sort keys. Nothing in the game calls them: they wait for an operator
// with an old board. Both throw when the server fails or refuses.
Routine AddTimestampToExistingData(std::string gameMode);
Routine AddRankSortToExistingData(std::string gameMode);

}  // namespace RankingCleaner
