#pragma once

#include "farm/FarmWeek.h"

// Moves the whole saved game on by a week, in one tick. Each feature has its step here.
FarmNews turnWeek();
void turnMonth();  // the same into the first week of a month
