/*
 * Draws one of three quests for a townsperson and keeps it in the key-value store as JSON. Two
 * lists run side by side, with the NPC's number as the index into both, so they must keep the same
 * length. Changes stay in memory until SaveQuestData is called.
 */
#include "quests/village/NPCQuestRegistry.h"

#include "data/save/JsonReader.h"
#include "data/save/JsonWriter.h"
#include "engine/base/Format.h"
#include "engine/base/Log.h"
#include "engine/base/Random.h"
#include "engine/platform/KeyValues.h"

namespace {

constexpr auto questDataKey = "NPC_Quest_Data";
constexpr int none = -1, quests = 3;

bool isKnown(int npcId, const std::vector<int>& all) {
    const bool known = npcId >= 0 && npcId < std::ssize(all);
    if (!known) logError("Invalid NPC ID.");
    return known;
}

}  // namespace

// The number is only logged; the entry goes to the end whatever it is.
void NPCQuestRegistry::AddNPCQuest(int npcId) {
    NPCQuest.push_back(none);
    NPCQuestActive.push_back(false);
    logInfo(format("NPC {0} added.", npcId));
}

void NPCQuestRegistry::ActivateQuestForNPC(int npcId) {
    // Only the very next number is added. With three entries, 3 joins the list, while 4 is refused
    // below.
    if (npcId == std::ssize(NPCQuest)) AddNPCQuest(npcId);
    if (!isKnown(npcId, NPCQuest)) return;
    if (NPCQuestActive[npcId]) return logInfo(format("NPC {0} already has an active quest.", npcId));
    NPCQuest[npcId] = dice().below(quests);
    NPCQuestActive[npcId] = true;
    logInfo(format("NPC {0} activated with quest {1}", npcId, NPCQuest[npcId]));
}

// The answer -1 can mean an unknown number as well as an NPC without a quest.
int NPCQuestRegistry::GetQuestForNPC(int npcId) const { return isKnown(npcId, NPCQuest) ? NPCQuest[npcId] : none; }

void NPCQuestRegistry::ResetQuestForNPC(int npcId) {
    if (!isKnown(npcId, NPCQuest)) return;
    NPCQuest[npcId] = none;
    NPCQuestActive[npcId] = false;
    logInfo(format("NPC {0}'s quest has been reset.", npcId));
}

void NPCQuestRegistry::SaveQuestData() const {
    std::string text;
    JsonWriter(text).write(*this);
    keyValues().set(questDataKey, text);
    logInfo("Quest data saved.");
}

void NPCQuestRegistry::LoadQuestData() {
    if (!keyValues().has(questDataKey)) return logInfo("No saved quest data found.");
    // The last argument keeps the parser from throwing on broken text.
    fromJson(Json::parse(keyValues().text(questDataKey), nullptr, false), *this);
    // Keeps the flags as many as the quests; those added are false.
    NPCQuestActive.resize(NPCQuest.size());
    logInfo("Quest data loaded.");
}
