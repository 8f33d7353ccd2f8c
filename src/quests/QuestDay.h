#pragma once

// Daily quests begin anew with each real day, monthly ones with each real month.

// When the game opens, when the date changes, and when the quest window opens. Says whether there are new quests.
bool checkQuestDay();
void stampQuestDay();  // today's quests are those that stand
