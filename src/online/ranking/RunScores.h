#pragma once

#include "engine/scene/Routine.h"
#include "online/ranking/RankingManager.h"

int proudestCreature();  // of the rarest kind that the player has, the most numerous; or -1

std::vector<RankingScore> runScores(std::int64_t playScore, int creature);

// Posts what the player has reached to the boards of a run, one after the other; a board that refuses is skipped. The
// creatures' board shows this creature, and is left out without one (-1).
Task<> postRunScores(std::int64_t playScore, int creature);
