#pragma once

#include "life/work/TimedWork.h"

inline constexpr int shortestClass = 3;  // hours
inline constexpr int feePerHour = 1000;
inline constexpr Effort classEffort{.usual = 50, .relief = BonusKind::ClassEnergy, .least = 15, .markedBelow = 15};

// A class as it is planned. Unless said otherwise, nothing helps.
struct Lesson {
    int subject = 0, hours = shortestClass;
    int score = 1, energy = classEffort.usual;  // these two by the hour

    int fee() const { return hours * feePerHour; }
};
Lesson withBonuses(Lesson lesson);

Refusal whyNotAttend(const Lesson& lesson);

// All that a finished class leaves in the saved game, but for its stars. The fee may run the player into debt.
void bookClass(const Lesson& lesson, int goodHours);
