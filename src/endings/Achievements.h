#pragma once

// Cards for sums that grow in many places. They only join those that wait.

#include "hub/floor/Cards.h"
#include "hub/floor/Rewards.h"

class Component;

inline constexpr Milestone runCards[]{{1, 66}, {10, 67}, {50, 68}, {100, 69}};

void HomeEventCheck();   // pastimes and skills
void OTL_SpendCheck();   // runs, and money spent
void OTL_IncomeCheck();  // money earned, and being worn out
void FishOtlCheck();
void villageOTLCheck();               // what is done in town and on the campus, when the player comes home from there
void OTLCheck(const Rewards& batch);  // collections, and the luck of these scratch cards

void listenForAchievements(Component& owner);  // the first three follow what features report
