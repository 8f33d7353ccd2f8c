#pragma once

// What each day of the real week has: critters for gems on Monday, dishes on Tuesday and Thursday, old looks for stars
// on Wednesday, and a bonus from Friday to Sunday.

#include "quests/cards/QuestCard.h"

namespace Weekday {
inline constexpr int Sunday = 0, Monday = 1, Tuesday = 2, Wednesday = 3, Thursday = 4, Friday = 5, Saturday = 6;
}

constexpr bool isWeekend(int day) { return day == Weekday::Sunday || day >= Weekday::Friday; }

std::string todaysTitle();  // Monday Quest

QuestCards mondayCards();
QuestCards weekendCards();
