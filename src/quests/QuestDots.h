#pragma once

// When the red dots of the quests show

#include <array>

using QuestDots = std::array<bool, 3>;

QuestDots mainQuestDots();  // a daily quest; a monthly one or a collection goal; the box of new costumes
QuestDots sideQuestDots();  // the month's play time; eggs to be opened; a stray or a friend's request

// One by one, for the tabs of the quest window
bool dailyWaits();
bool countedMonthlyWaits();  // of the four that pay a pet
bool playTimeWaits();
bool costumeBoxWaits();
bool eggsWait();
