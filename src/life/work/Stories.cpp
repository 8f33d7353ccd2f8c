/*
 * Decides when a friend's scene is due, marks it as told and plays it; talkAs gives such scenes
 * their small letters.
 */
#include "life/work/Stories.h"

#include "data/records/MessageData.h"
#include "data/save/DataManager.h"
#include "engine/base/Format.h"
#include "hub/floor/Things.h"
#include "npc/EmtyNPC.h"
#include "ui/scenes/Stage.h"

namespace {

NPCInfoData::Scenes& toldOf(int friendNumber) {
    using N = NPCInfoData;
    // In the order of the friends' numbers, from Nora on, since the difference to hers is the
    // index.
    constexpr std::array lists{&N::NPC6Anim,  &N::NPC7Anim,  &N::NPC8Anim, &N::NPC9Anim,
                               &N::NPC10Anim, &N::NPC11Anim, &N::NPC12Anim};
    return saved().NPCInfodata.*lists.at(friendNumber - Friend::Nora);
}

}  // namespace

bool Story::due(int hoursTogether, std::span<const int> hoursOfSteps) const {
    // The step indexes the hours unchecked, so there must be an entry for it.
    if (toldOf(friendNumber).at(step) || hoursTogether < hoursOfSteps[step]) return false;
    if (step == 0) return true;
    const MessageData* thread = MessageList::MessageDataDic.find(friendNumber);
    return thread && thread->Quest.at(step - 1) && !thread->Quest.at(step);
}

Routine Story::tell() const {
    // Marked and saved before the scene begins, so that it can't fall due again while it plays.
    toldOf(friendNumber).at(step) = true;
    save(saved().NPCInfodata);
    return play();
}

Running talkAs(const EmtyNPC& speaker, std::vector<std::string> lines, int size) {
    for (auto& line : lines) line = format("<size={0}>{1}</size>", size, line);
    return stage().talk(speaker.name(), std::move(lines));
}
