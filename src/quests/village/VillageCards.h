#pragma once

#include "quests/cards/QuestCard.h"

QuestCards villageCards();  // strays that were fed, what friends have asked for, and accepted requests
bool villageWaits();        // a stray or a friend
