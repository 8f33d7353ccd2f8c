/*
 * Plays the scene in which a friend says hello and numbers are swapped, and tells whether it is
 * still open. One table row per friend names the save flag and the message numbers; stillToMeet
 * reads that flag, and swapNumbers sets it once the friend has spoken. The step from GetLoveStep
 * picks the friend's extra line, the player's thought and the love to begin with.
 */
#include "life/work/FirstMeeting.h"

#include "data/records/NpcloveData.h"
#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "engine/base/Format.h"
#include "figures/Role.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Acting.h"
#include "hub/floor/Sounds.h"
#include "hub/floor/Things.h"
#include "npc/EmtyNPC.h"
#include "phone/messages/Messages.h"
#include "ui/scenes/Stage.h"
#include "world/player/isPlayerState.h"

namespace {

// The numbers are those of the second messages.
struct Meeting {
    // A pointer to member, so that one row serves both to read the flag and to set it.
    bool TutorialData::* met;
    int ownName;  // the line in which {name} is the speaker's; in all others it is the player's
    std::vector<int> hello;
    int afterMemory, afterEnding;
};

const Meeting& meetingOf(int friendNumber) {
    static const std::map<int, Meeting> meetings{
        {Friend::Nora, {&TutorialData::Tuto_NPCMessage6, 128, {128, 129}, 144, 145}},
        {Friend::Timo, {&TutorialData::Tuto_NPCMessage7, 116, {116, 117}, 133, 132}},
        {Friend::Lila, {&TutorialData::Tuto_NPCMessage8, 120, {120, 121}, 136, 137}},
        {Friend::Rosa, {&TutorialData::Tuto_NPCMessage9, 126, {126, 127}, 142, 143}},
        {Friend::Mika, {&TutorialData::Tuto_NPCMessage10, 125, {124, 125}, 140, 141}},
        {Friend::Hugo, {&TutorialData::Tuto_NPCMessage11, 119, {119}, 135, 134}},
        {Friend::Elio, {&TutorialData::Tuto_NPCMessage12, 122, {122, 123}, 138, 139}},
    };
    // Throws for a number that has no row, so callers must pass one of these seven friends.
    return meetings.at(friendNumber);
}

std::vector<std::string> greeting(int friendNumber) {
    const Meeting& meeting = meetingOf(friendNumber);
    std::vector<std::string> lines;
    for (int line : meeting.hello)
        lines.push_back(line == meeting.ownName ? fill(T::M2(line), {{"name", Messages::GetNPCName(friendNumber)}})
                                                : T::M2(line));
    // Step 0 adds no line. Hugo at step 2 says 119, with his name filled in, and then 134.
    if (const int step = GetLoveStep(friendNumber))
        lines.push_back(T::M2(step == 1 ? meeting.afterMemory : meeting.afterEnding));
    return lines;
}

// Old friends don't begin at nothing. Tells what the player thinks of it.
std::string swapNumbers(int friendNumber) {
    // Indexed by the step: 0 gives 118, 1 gives 130, 2 gives 131.
    constexpr std::array thoughts{118, 130, 131};
    constexpr int lovePerStep = 100;
    const Meeting& meeting = meetingOf(friendNumber);
    const int step = GetLoveStep(friendNumber);
    change(saved().Tutodata).*meeting.met = true;
    // Replaces the love instead of adding to it: step 2 makes it 200. At step 0 the value stays as
    // it was.
    if (step > 0) change(saved().NPCInfodata).NPCLove2.at(friendNumber) = step * lovePerStep;
    return fill(T::M2(thoughts.at(step)), {{"name", Messages::GetNPCName(friendNumber)}});
}

}  // namespace

int GetLoveStep(int friendNumber) {
    const NpcloveData* shared = NpcloveList::NpcloveDataDic.find(friendNumber);
    if (!shared) return 0;
    // An ending outranks a memory, so a friend with both is at 2.
    return shared->Ending ? 2 : shared->Memory.empty() ? 0 : 1;
}

bool stillToMeet(int friendNumber, int hoursTogether) {
    // Exactly 100 hours is still in time.
    return !(saved().Tutodata.*meetingOf(friendNumber).met) && hoursTogether <= 100;
}

Routine firstMeeting(Ref<EmtyNPC> other, int friendNumber) {
    const Role me = hub().Player_isMe.get();
    me.pose(Stance::Stands).calm().emptyHanded();
    Role(other.get()).pose(Stance::Stands).holds("ItemSprite", Item::Smartphone);
    co_await fromBlack();
    co_await says(other, greeting(friendNumber));
    sfx(Sfx::Pop);
    me.feels(Feeling::Pleased).holds("ItemSprite", Item::Smartphone);
    co_await seconds(2);
    co_await stage().talk(T::W(131), {swapNumbers(friendNumber)});  // “Me”
}
