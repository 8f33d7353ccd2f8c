#pragma once

// The villagers' requests, as the board and the quest window show them

#include "quests/cards/QuestCard.h"

QuestCard offeredCard(int villager);
QuestCard acceptedCard(int villager);
