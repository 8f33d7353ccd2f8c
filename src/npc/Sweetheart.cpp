#include "npc/Sweetheart.h"

#include "data/records/NpcloveData.h"
#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "engine/base/Format.h"
#include "npc/dates/Dates.h"
#include "phone/messages/Gifts.h"
#include "phone/messages/Threads.h"

std::optional<int> sweetheart() {
    const auto& loved = saved().NPCInfodata.NPCLove;
    const auto found = std::find(loved.begin(), loved.end(), true);
    if (found == loved.end()) return {};
    return static_cast<int>(found - loved.begin());
}

std::vector<bool>& GetNPCMryByUID(int npc) { return saved().NPCInfodata.*romanceWith(npc)->done; }

Refusal whyNotPropose(int npc) {
    constexpr int questions = 4;
    const MessageData& thread = threadWith(npc);
    if (sweetheart()) return T::S(975);
    for (int question = 0; question < questions; ++question)
        if (!thread.Quest.at(question)) return fill(T::S(1057), {{"num", question}});
    if (thread.Love < loveForARing) return T::S(1055) + "\n\n" + T::S(1056);
    if (Gifts::rings().empty()) return T::S(1054);
    return {};
}

int NPCLoveTalkManager::tierOf(int love) {
    constexpr int lovePerTier = 200;
    return std::clamp((love - loveForARing) / lovePerTier, 0, tiers - 1);
}

std::array<int, NPCLoveTalkManager::perTier> NPCLoveTalkManager::answers(int npc, int kind, int tier) {
    constexpr std::array firstLines{690, 239, 461, 803, 347, 575, 917};
    constexpr int playersOwn = 239, inItsPlace = 235;  // Timo's begin with a number that is taken
    std::array<int, perTier> lines;
    std::iota(lines.begin(), lines.end(), firstLines.at(npc - Friend::Nora) + (kind * tiers + tier) * perTier);
    std::ranges::replace(lines, playersOwn, inItsPlace);
    return lines;
}

std::vector<int>& NPCLoveTalkManager::heard(NpcloveData& record, int kind) {
    using N = NpcloveData;
    return record.*std::array{&N::Greeting, &N::Affection, &N::Emotion, &N::Daily}.at(kind);
}
