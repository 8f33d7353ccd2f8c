#pragma once

// When the red dots of the quests show, and the sums that the collection goals look at

#include <array>

using QuestDots = std::array<bool, 3>;

QuestDots mainQuestDots();  // a daily quest; a monthly one or a collection goal; the box of new costumes
QuestDots sideQuestDots();  // the month's play time; eggs to be opened; a stray or a friend's request

int GetTotalCos();        // copies of all costumes
int GetTotalItem();       // items, but for potions, seeds and mushrooms
int GetTotalCretureEX();  // items, but for those of the creature book
