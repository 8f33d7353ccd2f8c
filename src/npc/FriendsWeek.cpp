#include "npc/FriendsWeek.h"

#include "data/records/MessageData.h"
#include "data/save/DataManager.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Things.h"
#include "phone/messages/Messages.h"

namespace {

struct Acquaintance {
    int uid;
    bool atWork;
    int where;  // the job, or the subject
};
constexpr Acquaintance acquaintances[]{{Friend::Timo, true, 3},  {Friend::Lila, true, 6}, {Friend::Mika, false, 1},
                                       {Friend::Nora, false, 3}, {Friend::Hugo, true, 0}, {Friend::Elio, false, 0},
                                       {Friend::Rosa, false, 2}};
constexpr std::array shiftsPerStep{100, 300, 500, 700}, classesPerStep{100, 200, 300, 400};

void writeIfDue(const Acquaintance& one) {
    const int meetings = (one.atWork ? saved().Albadata.RegEx : saved().GradeData.RegEx).at(one.where);
    const auto& needed = one.atWork ? shiftsPerStep : classesPerStep;
    const MessageData* thread = MessageList::MessageDataDic.find(one.uid);
    for (int step = 0; step < std::ssize(needed); ++step) {
        const bool next = thread ? step > 0 && thread->Quest[step - 1] && !thread->Quest[step] : step == 0;
        if (next && meetings >= needed[step]) return hub().messages->MakeMessage(one.uid, step);
    }
}

}  // namespace

void friendsNewWeek() {
    NPCInfoData& friends = change(saved().NPCInfodata);
    for (auto* done : {&friends.TodayGift, &friends.TodayInvite, &friends.NPCLoveTalk})
        done->assign(done->size(), false);
    for (auto& [uid, thread] : change(MessageList::MessageDataDic)) thread.Invite = false;
}

void MessageCheck() {
    for (const Acquaintance& one : acquaintances) writeIfDue(one);
}
