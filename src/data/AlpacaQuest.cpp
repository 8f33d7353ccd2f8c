/*
 * Removes repeated UIDs together with the states at the same index, and saves only if something
 * was removed.
 */
#include "data/AlpacaQuest.h"

#include <set>

#include "data/DataManager.h"

void RemoveDuplicateAlpacaQuestUIDs() {
    auto& data = DataManager::Instance();
    auto& uids = data.NPCInfodata.AlpacaQuestUIDs;
    auto& states = data.NPCInfodata.AlpacaQuest;
    const auto before = uids.size();
    std::set<int> seen;
    // Runs backwards, so the last of equal UIDs stays: 5, 7, 5 becomes 7, 5.
    for (auto i = before; i-- > 0;) {
        if (seen.insert(uids[i]).second) continue;
        uids.erase(uids.begin() + i);
        if (i < states.size()) states.erase(states.begin() + i);
    }
    if (uids.size() < before) data.SaveGameData("NPCData.json");
}
