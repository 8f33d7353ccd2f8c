#pragma once

// Seven goals for collectors. Each is a ladder: a claim raises the target by a step, and takes nothing away.

#include "quests/cards/QuestCard.h"

QuestCards goalCards();  // of those that have a reward left
bool goalWaits();
