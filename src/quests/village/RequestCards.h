#pragma once

// The villagers' requests, as the board and the quest window show them

#include "quests/cards/QuestCard.h"

std::optional<CellLook::Frame> goodsOf(int villager, int request);  // a picture of what is asked for
QuestCard offeredCard(int villager);
QuestCard acceptedCard(int villager);
