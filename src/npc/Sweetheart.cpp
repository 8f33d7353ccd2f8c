#include "npc/Sweetheart.h"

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
    if (sweetheart()) return T::S(975);  // “Your heart is taken already!”
    for (int question = 0; question < questions; ++question)
        if (!thread.Quest.at(question)) return fill(T::S(1057), {{"num", question}});  // “You've answered {num} of...”
    if (thread.Love < loveForARing) return T::S(1055) + "\n\n" + T::S(1056);  // “Your friend isn't quite ready.”
    if (Gifts::rings().empty()) return T::S(1054);  // “A proposal needs a ring. Try the jeweller on Main Street!”
    return {};
}

int loveTier(int love) {
    constexpr int lovePerTier = 200;
    return std::clamp((love - loveForARing) / lovePerTier, 0, loveTiers - 1);
}
