#pragma once

#include "quests/cards/QuestCard.h"

// Four pay a pet, two let the player buy one, and the last pays the bird's look of the month.
QuestCards monthlyCards();

void addQuestPets(class PurchaseDialog& dialog);
