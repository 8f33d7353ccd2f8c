#pragma once

// Five chains of quests for beginners. The lessons count for them; each shows its present step.

#include "quests/cards/QuestCard.h"

QuestCards firstStepCards();
bool firstStepWaits();
bool firstStepsDone();
