#pragma once

// How far the requests of the quest board have come. Each villager has three, one after the other.

#include <optional>
#include <vector>

#include "hub/floor/Rewards.h"

void postRequests();  // gives each villager a record, who has none

int GetInstNpcCurrentEX(int villager, int request, int savedEx);
bool IsInstNpcQuestComplete(int villager, int request, int savedEx);
std::optional<int> monthOf(int villager);  // the first four always ask
bool asksInMonth(int villager, int month);
bool asksForFood(int villager);

std::vector<int> offeredVillagers();  // this month
std::vector<int> acceptedVillagers();

bool HasClearedInstNpcQuest();    // one that was accepted is done
bool HasAvailableInstNpcQuest();  // one can be accepted this month
bool HasClaimableInstNpcQuest();  // either

std::optional<int> acceptedRequest(int villager);    // which of the three, if any
void countForRequest(int villager, int amount = 1);  // for those who count deeds, while their request is accepted

void acceptRequest(int villager);
std::optional<Reward> requestReward(int villager, int request);
bool presentWaits(int villager);   // for every fifth request; they take no more until it was fetched in town
void handInRequest(int villager);  // if it is done: the goods for the reward
