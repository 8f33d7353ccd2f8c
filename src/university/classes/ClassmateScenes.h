#pragma once

#include <array>

#include "engine/scene/Routine.h"

// After so many hours of one subject the player has seen another side of the classmate.
inline constexpr std::array hoursToClassStories{100, 200, 300, 400};

// What happens in the room when the class is over, if anything does: the first meeting, or a story that is due.
// Begins and ends behind a black screen.
Routine afterClass(int subject, bool mayIntroduce);
