#pragma once

#include <array>
#include <optional>
#include <vector>

#include "hub/floor/Telling.h"

struct NpcloveData;

// The player has one sweetheart at a time, among the friends from Nora on.

inline constexpr int loveForARing = 500;  // a couple's love counts from here

std::optional<int> sweetheart();
std::vector<bool>& GetNPCMryByUID(int npc);  // which of a friend's four dates have been in this run

Refusal whyNotPropose(int npc);  // what the two of them still lack

// What a sweetheart answers in a love talk: five lines for each kind of talk and each tier of love
struct NPCLoveTalkManager {
    enum Kind { Greet, Love, Emotion, Daily };
    static constexpr int kinds = 4, tiers = 5, perTier = 5;

    static int tierOf(int love);                                           // of the thread; 0 to 4
    static std::array<int, perTier> answers(int npc, int kind, int tier);  // numbers of T::M
    static std::vector<int>& heard(NpcloveData& record, int kind);
};
