#pragma once

#include "engine/scene/Routine.h"

// Posts what the player has reached to the boards of a run, one after the other; a board that refuses is skipped. The
// creatures' board shows this creature, and is left out without one (-1).
Task<> postRunScores(std::int64_t playScore, int creature);
