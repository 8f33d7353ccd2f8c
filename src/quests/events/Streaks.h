#pragma once

#include "quests/cards/QuestCard.h"

// The rewards for 15 and for 30 days with all daily quests done. The seven pets of the second take turns on its card.
QuestCards streakCards();

inline constexpr double secondsForEachPet = 3;
