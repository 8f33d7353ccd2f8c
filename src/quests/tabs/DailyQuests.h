#pragma once

#include "quests/cards/QuestCard.h"

QuestCards dailyCards();  // the reward for all seven, and the seven
