/*
 * Renews what the friends allow in a week and lets them write to the player. The reset clears
 * saved flags, while the message check goes through a fixed table of friends, compares the saved
 * count for their job or subject with the steps' thresholds, and sends at most one message per
 * friend in a call.
 */
#include "npc/FriendsWeek.h"

#include "data/records/MessageData.h"
#include "data/save/DataManager.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Things.h"
#include "jobs/Job.h"
#include "jobs/workplace/CoworkerScenes.h"
#include "phone/messages/Messages.h"
#include "university/Subjects.h"
#include "university/classes/ClassmateScenes.h"

namespace {

struct Acquaintance {
    int uid;
    bool atWork;
    int where;  // the job, or the subject
};
constexpr Acquaintance acquaintances[]{
    {Friend::Timo, true, Job::CornerShop},   {Friend::Lila, true, Job::CostumeShop},
    {Friend::Mika, false, Subject::Science}, {Friend::Nora, false, Subject::LiberalArts},
    {Friend::Hugo, true, Job::Cafe},         {Friend::Elio, false, Subject::Humanities},
    {Friend::Rosa, false, Subject::Arts}};

void writeIfDue(const Acquaintance& one) {
    const int meetings = (one.atWork ? saved().Albadata.RegEx : saved().GradeData.RegEx).at(one.where);
    const auto& needed = one.atWork ? hoursToJobStories : hoursToClassStories;
    const MessageData* thread = MessageList::MessageDataDic.find(one.uid);
    for (int step = 0; step < std::ssize(needed); ++step) {
        // Without a thread only step 0 can be next. With one, it is a step whose predecessor is
        // set in Quest while its own flag is not: 0 and 1 set and 2 clear make step 2 next.
        const bool next = thread ? step > 0 && thread->Quest[step - 1] && !thread->Quest[step] : step == 0;
        if (next && meetings >= needed[step]) return hub().messages->MakeMessage(one.uid, step);
    }
}

}  // namespace

void friendsNewWeek() {
    NPCInfoData& friends = change(saved().NPCInfodata);
    for (auto* done : {&friends.TodayGift, &friends.TodayInvite, &friends.NPCLoveTalk})
        done->assign(done->size(), false);
}

void MessageCheck() {
    for (const Acquaintance& one : acquaintances) writeIfDue(one);
}
