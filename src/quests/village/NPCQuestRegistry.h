#pragma once

#include <vector>

#include "data/save/Members.h"

// Quests that are drawn for townspeople, by their place in this list. It is kept beside the saved game, whose quests
// are others.
struct NPCQuestRegistry {
    std::vector<int> NPCQuest;  // 0 to 2, and -1 for none
    std::vector<bool> NPCQuestActive;

    void AddNPCQuest(int npcId);          // at the end, without a quest
    void ActivateQuestForNPC(int npcId);  // whoever comes next in the list is added
    int GetQuestForNPC(int npcId) const;
    void ResetQuestForNPC(int npcId);

    void SaveQuestData() const;
    void LoadQuestData();

    MEMBERS(NPCQuest, NPCQuestActive);
};
