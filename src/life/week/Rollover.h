#pragma once

#include "farm/FarmWeek.h"

inline constexpr int firstTurn = 8, lastTurn = 191;

// Moves the whole saved game on by a week, in one tick. Each feature has its step here.
FarmNews turnWeek();
void turnMonth();  // the same into the first week of a month
