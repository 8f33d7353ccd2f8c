/*
 * Works out which text numbers a sweetheart can answer with, and which saved list belongs to a
 * kind of talk.
 */
#include "npc/NPCLoveTalkManager.h"

#include <numeric>

#include "data/records/NpcloveData.h"
#include "hub/floor/Things.h"

std::array<int, NPCLoveTalkManager::perTier> NPCLoveTalkManager::answers(int npc, int kind, int tier) {
    constexpr std::array firstLines{690, 239, 461, 803, 347, 575, 917};
    constexpr int playersOwn = 239, inItsPlace = 235;  // Timo's begin with a number that is taken
    std::array<int, perTier> lines;
    // Kinds follow each other in blocks of 25, tiers in fives: Nora's Love at tier 2 starts at 690
    // + (1 * 5 + 2) * 5 = 725.
    std::iota(lines.begin(), lines.end(), firstLines.at(npc - Friend::Nora) + (kind * tiers + tier) * perTier);
    std::ranges::replace(lines, playersOwn, inItsPlace);
    return lines;
}

std::vector<int>& NPCLoveTalkManager::heard(NpcloveData& record, int kind) {
    using N = NpcloveData;
    // The order must match Kind.
    return record.*std::array{&N::Greeting, &N::Affection, &N::Emotion, &N::Daily}.at(kind);
}
