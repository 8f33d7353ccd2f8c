/*
 * Walks the numbers from the back, so the last of equal ones is met first and stays: 5, 7, 5
 * becomes 7, 5.
 */
#include "data/tables/AlpacaQuest.h"

#include <set>

#include "data/save/DataManager.h"

void RemoveDuplicateAlpacaQuestUIDs() {
    auto& uids = saved().NPCInfodata.AlpacaQuestUIDs;
    auto& states = saved().NPCInfodata.AlpacaQuest;
    const auto before = uids.size();
    std::set<int> seen;
    for (auto i = before; i-- > 0;) {
        if (seen.insert(uids[i]).second) continue;
        uids.erase(uids.begin() + i);
        // Both lists belong together by position, but the states may be fewer.
        if (i < states.size()) states.erase(states.begin() + i);
    }
    if (uids.size() < before) save(saved().NPCInfodata);
}
