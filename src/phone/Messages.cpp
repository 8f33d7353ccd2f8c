#include "phone/Messages.h"

#include "data/records/MessageData.h"
#include "data/records/NpcloveData.h"
#include "data/save/DataManager.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Random.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Bonus.h"
#include "hub/floor/Cards.h"
#include "hub/floor/Things.h"
#include "phone/PhoneControll.h"
#include "phone/ProfileSetting.h"
#include "ui/effects/AudioControll.h"

namespace {

auto& threads = MessageList::MessageDataDic;

// Some questions come with a photo.
const struct {
    int npc, question, photo;
    std::vector<int> linesAfter = {};
} photos[]{{Friend::Timo, 0, 2}, {Friend::Dad, 1, 3}, {Friend::Dad, 2, 4}, {Friend::Lila, 3, 11, {71, 72, 73}}};

void write(MessageData& thread, int line, int speaker, int photo = 0) {
    thread.Txtdata.push_back({line, photo, speaker});
}

void MM_PhotoSetting(MessageData& thread, int npc, int question) {
    for (auto& one : photos) {
        if (one.npc != npc || one.question != question) continue;
        write(thread, Messages::photoLine, Messages::Other, one.photo);
        for (int line : one.linesAfter) write(thread, line, Messages::Other);
    }
}

// The thread in which the player is about to write, under today's date. The date over its very first line is the
// other one's, and doesn't count.
MessageData* threadOfToday(int npc) {
    MessageData* thread = change(threads).find(npc);
    if (!thread) return nullptr;
    const int today = saved().Characterdata.isDay;
    std::optional<int> latest;
    for (std::size_t line = 1; line < thread->Txtdata.size(); ++line)
        if (thread->Txtdata[line].Txtnum == Messages::dayLine) latest = thread->Txtdata[line].Me;
    if (latest != today) write(*thread, Messages::dayLine, today);
    return thread;
}

void noteGift(int npc, MessageData& thread, int kind, int uid, bool welcome) {
    thread.Giftdata.push_back({kind, uid, static_cast<int>(thread.Txtdata.size()), welcome});
    ++change(saved().Albumdata).OTL_GiftEx;
    change(saved().NPCInfodata).TodayGift.at(npc) = true;
}

// A little less likely than it says: the dice go up to 109.
bool IsSuccess(int percent) { return dice().below(110) < percent; }

}  // namespace

void Messages::MakeMessage(int npc, int question) {
    const MessageData* known = threads.find(npc);
    if (known && (known->Quest.at(question) || !known->Check)) return;
    const int line = TextSetting::MessageInfo.at(npc).Question.at(question);

    MessageData& thread = change(threads)[npc];
    if (!known) thread.Love = saved().NPCInfodata.NPCLove2.at(npc);
    write(thread, dayLine, saved().Characterdata.isDay);
    write(thread, line, Other);
    MM_PhotoSetting(thread, npc, question);
    thread.Check = false;
    thread.NowQuestNum = question;
    moveToTop(npc, thread);
    hub()._audio->PhoneNote();
    MessageCount();
}

void Messages::MakeGiftMessage(int npc, int kind, int uid, Gift gift) {
    if (MessageData* thread = threadOfToday(npc)) {
        moveToTop(npc, *thread);
        if (gift == Gift::Ring) return propose(npc, *thread, uid);
        const float own = gift == Gift::Potion ? potionWorth(uid, BonusKind::Love) : 1;
        thread->Love += static_cast<int>(bonus(BonusKind::Love).sum + own);
        noteGift(npc, *thread, kind, uid, true);
        write(*thread, giftLine, Player);
        thread->Check = true;
    }
    refreshChat(npc);
}

void Messages::propose(int npc, MessageData& thread, int ring) {
    constexpr int item = 0, firstRingCard = 109, acceptedCard = 112, refusedCard = 113;
    const bool accepted = ring == Item::StarRing || IsSuccess(ring == Item::GemRing ? 60 : 30);
    if (accepted) award(firstRingCard + ring - Item::SimpleRing);
    award(accepted ? acceptedCard : refusedCard);
    noteGift(npc, thread, item, ring, accepted);
    change(NpcloveList::NpcloveDataDic)[npc];  // from now on there are memories to collect
    hub().profile->object().start(hub().profile->Cor_NPCLoveSetting(npc, accepted));
}

void Messages::MakeInviteMessage(int npc) {
    if (MessageData* thread = threadOfToday(npc)) {
        const int chance = 50 + 10 * (std::clamp(thread->Love, 0, 500) / 100);
        thread->Invite = dice().below(100) < chance;
        write(*thread, thread->Invite ? invitedLine : declinedLine, Player);
        thread->Check = true;
        moveToTop(npc, *thread);
        ++change(saved().Albumdata).OTL_InviteEx;
        change(saved().NPCInfodata).TodayInvite.at(npc) = true;
        if (thread->Invite) hub().profile->InviteSuccess(npc);
    }
    refreshChat(npc);
}

void Messages::MakeRoommateMessage(int npc) {
    if (MessageData* thread = threadOfToday(npc)) {
        write(*thread, roommateLine, Player);
        moveToTop(npc, *thread);
    }
    refreshChat(npc);
}

void Messages::MakeLoveMessage(int npc) {
    if (threadOfToday(npc)) hub().profile->object().start(hub().profile->Cor_NPCPartingSetting(npc));
    MessageCount();
}

void Messages::MessageCount() {
    const auto unread = std::ranges::count_if(threads, [](auto& entry) { return !entry.second.Check; });
    hub().PC_->showBadges(static_cast<int>(unread));
}

void Messages::moveToTop(int npc, MessageData& thread) {
    thread.Time = ++change(saved().Questdata).MessageEX;
    NowUID = npc;
}

void Messages::refreshChat(int npc) {
    MessageCount();
    hub().profile->object().start(hub().profile->List2Setting(npc, true));
}
