#include "phone/messages/Messages.h"

#include "data/records/MessageData.h"
#include "data/records/NpcloveData.h"
#include "data/save/DataManager.h"
#include "data/tables/Ids.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Random.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Bonus.h"
#include "hub/floor/Cards.h"
#include "hub/floor/Things.h"
#include "npc/NPCLoveTalkManager.h"
#include "npc/Sweetheart.h"
#include "phone/PhoneControll.h"
#include "phone/chat/ProfileSetting.h"
#include "phone/messages/Gifts.h"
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

void propose(int npc, MessageData& thread, int ring) {
    constexpr int firstRingCard = 109, acceptedCard = 112, refusedCard = 113;
    const bool accepted = ring == Item::StarRing || IsSuccess(ring == Item::GemRing ? 60 : 30);
    if (accepted) award(firstRingCard + ring - Item::SimpleRing);
    award(accepted ? acceptedCard : refusedCard);
    noteGift(npc, thread, Gifts::items, ring, accepted);
    change(NpcloveList::NpcloveDataDic)[npc];  // from now on there are memories to collect

    const MessageScript& script = TextSetting::MessageInfo.at(npc);
    for (int line : script.FirstLove) write(thread, line, Messages::Other);
    write(thread, accepted ? script.FirstLoveSuc : script.FirstLoveFail, Messages::Other);
    write(thread, accepted ? Messages::coupleLine : Messages::ringBackLine, Messages::Player);
    if (accepted) change(saved().NPCInfodata).NPCLove.at(npc) = true;
}

void receive(int npc, MessageData& thread, int kind, int uid, float worth) {
    thread.Love += static_cast<int>(bonus(BonusKind::Love).sum + worth);
    noteGift(npc, thread, kind, uid, true);
    write(thread, Messages::giftLine, Messages::Player);
    thread.Check = true;
}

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
    moveToTop(thread);
    hub()._audio->PhoneNote();
    MessageCount();
}

void Messages::MakeGiftMessage(int npc, int kind, int uid, Gift gift) {
    if (MessageData* thread = threadOfToday(npc)) {
        moveToTop(*thread);
        if (gift == Gift::Ring) propose(npc, *thread, uid);
        else receive(npc, *thread, kind, uid, gift == Gift::Potion ? potionWorth(uid, BonusKind::Love) : 1);
    }
    refreshChat(npc);
}

bool Messages::MakeInviteMessage(int npc) {
    MessageData* thread = threadOfToday(npc);
    if (!thread) return false;
    const int chance = 50 + 10 * (std::clamp(thread->Love, 0, 500) / 100);
    thread->Invite = dice().below(100) < chance;
    write(*thread, thread->Invite ? invitedLine : declinedLine, Player);
    thread->Check = true;
    moveToTop(*thread);
    ++change(saved().Albumdata).OTL_InviteEx;
    change(saved().NPCInfodata).TodayInvite.at(npc) = true;
    refreshChat(npc);
    return thread->Invite;
}

void Messages::MakeRoommateMessage(int npc) {
    if (MessageData* thread = threadOfToday(npc)) {
        write(*thread, roommateLine, Player);
        moveToTop(*thread);
    }
    refreshChat(npc);
}

// The answer is chosen by the love before the talk, and goes into the album.
void Messages::MakeLoveTalkMessage(int npc, int kind) {
    using Talks = NPCLoveTalkManager;
    if (MessageData* thread = threadOfToday(npc)) {
        const int answer = dice().oneOf(Talks::answers(npc, kind, loveTier(thread->Love)));
        write(*thread, firstLoveTalkLine + kind, Player);
        write(*thread, answer, Other);
        thread->Love += LoveBuff();
        thread->Time = saved().Questdata.MessageEX;
        change(saved().NPCInfodata).NPCLoveTalk.at(npc) = true;
        std::vector<int>& heard = Talks::heard(change(NpcloveList::NpcloveDataDic)[npc], kind);
        if (!contains(heard, answer)) heard.push_back(answer);
    }
    refreshChat(npc);
}

// The greater the love was, the more it hurts.
void Messages::MakeLoveMessage(int npc) {
    constexpr int partedCard = 114;
    if (MessageData* thread = threadOfToday(npc)) {
        write(*thread, TextSetting::MessageInfo.at(npc).Parting, Other);
        write(*thread, partedLine, Player);
        thread->Love = loveForARing - thread->Love;
        thread->Time = saved().Questdata.MessageEX;
        change(saved().NPCInfodata).NPCLove.at(npc) = false;
        std::vector<bool>& dates = GetNPCMryByUID(npc);
        dates.assign(dates.size(), false);
        award(partedCard);
    }
    refreshChat(npc);
}

void Messages::MessageCount() {
    const auto unread = std::ranges::count_if(threads, [](auto& entry) { return !entry.second.Check; });
    hub().PC_->showBadges(static_cast<int>(unread));
}

void Messages::moveToTop(MessageData& thread) { thread.Time = ++change(saved().Questdata).MessageEX; }

void Messages::refreshChat(int npc) {
    MessageCount();
    hub().profile->tellNews(npc);
}
