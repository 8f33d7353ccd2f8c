#pragma once

#include <array>

#include "engine/scene/Routine.h"

// After so many hours at one job the player has seen another side of the colleague.
inline constexpr std::array hoursToJobStories{100, 300, 500, 700};

// What happens at the workplace after closing time, if anything does: the first meeting, or a story that is due.
// Begins and ends behind a black screen.
Routine afterHours(int job);
