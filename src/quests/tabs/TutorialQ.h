#pragma once

// Five chains of quests for beginners. Each shows its present step; quests/FirstSteps.h counts for it.

#include "quests/cards/QuestCard.h"

QuestCards firstStepCards();
bool firstStepWaits();
bool firstStepsDone();
