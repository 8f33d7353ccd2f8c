#pragma once

#include <array>
#include <optional>
#include <vector>

#include "hub/floor/Telling.h"

// The player has one sweetheart at a time, among the friends from Nora on.

inline constexpr int loveForARing = 500;  // a couple's love counts from here

std::optional<int> sweetheart();

// A couple grows closer in steps. Each brings a date, warmer talks and a greater bonus.
inline constexpr int loveTiers = 5;
int loveTier(int love);  // of the thread; 0 to 4

std::vector<bool>& GetNPCMryByUID(int npc);  // which of a friend's four dates have been in this run

Refusal whyNotPropose(int npc);  // what the two of them still lack
