#pragma once

// How far the requests of the quest board have come. Each villager has three, one after the other.

#include <optional>

int GetInstNpcCurrentEX(int villager, int request, int savedEx);
bool IsInstNpcQuestComplete(int villager, int request, int savedEx);
bool asksInMonth(int villager, int month);

bool HasClearedInstNpcQuest();    // one that was accepted is done
bool HasAvailableInstNpcQuest();  // one can be accepted this month
bool HasClaimableInstNpcQuest();  // either

std::optional<int> acceptedRequest(int villager);    // which of the three, if any
void countForRequest(int villager, int amount = 1);  // for those who count deeds, while their request is accepted
