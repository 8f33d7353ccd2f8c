#pragma once

#include <array>
#include <vector>

#include "npc/Sweetheart.h"

struct NpcloveData;

// What a sweetheart answers in a love talk: five lines for each kind of talk and each tier of love
struct NPCLoveTalkManager {
    enum Kind { Greet, Love, Emotion, Daily };
    static constexpr int kinds = 4, tiers = loveTiers, perTier = 5;

    static std::array<int, perTier> answers(int npc, int kind, int tier);  // numbers of T::M
    static std::vector<int>& heard(NpcloveData& record, int kind);
};
