#include "phone/messages/Answers.h"

#include "data/save/DataManager.h"
#include "data/texts/TextSetting.h"
#include "economy/MoneyControll.h"
#include "engine/base/Random.h"
#include "home/RoomControll.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Bonus.h"
#include "phone/messages/Messages.h"
#include "phone/messages/Threads.h"
#include "quests/FirstSteps.h"
#include "world/travel/MapManager.h"

namespace {

constexpr int loveForRight = 100, loveForWrong = -50;

// Timo's stray leaves its box, Mika's computers take the place of the old laptop.
void handOver(const FollowUp& followUp) {
    if (followUp.rewards.empty()) return;
    if (followUp.handover == FollowUp::Transfer) return hub().MoneyCont->GetMoney(followUp.rewards.front().amount);
    credit(followUp.rewards);
    if (const auto room = hub().MM->NowRoom_) {
        room->RoomCheck();
        room->DeskitemCheck();
    }
}

}  // namespace

int rightAnswer(int npc) { return TextSetting::MessageInfo.at(npc).Answer.at(threadWith(npc).NowQuestNum); }

Answered answerQuestion(int npc, int choice) {
    MessageData& thread = threadWith(npc);
    const MessageScript& script = TextSetting::MessageInfo.at(npc);
    const int question = thread.NowQuestNum;
    const bool right = choice == rightAnswer(npc);
    const int reply = (right ? script.sucTxtNum : script.failTxtNum).at(question);
    FollowUp followUp = followUpOf(npc, question, reply);
    if (followUp.adapt) followUp.adapt(followUp);

    thread.Love += right ? loveForRight + bonus(BonusKind::Love).whole() : loveForWrong;
    thread.Quest.at(question) = thread.Check = true;
    thread.Txtdata.push_back(
        {dice().oneOf(right ? Messages::rightAnswerLines : Messages::wrongAnswerLines), 0, Messages::Player});
    thread.Txtdata.push_back({reply, 0, Messages::Other});
    const std::size_t linesWithReply = thread.Txtdata.size();
    std::ranges::copy(followUp.lines, std::back_inserter(thread.Txtdata));
    Messages::moveToTop(thread);
    save(MessageList::MessageDataDic);

    handOver(followUp);
    hub().messages->MessageCount();
    if (npc >= Friend::Nora) countFirstStep(FirstSteps::Answers);
    return {right, linesWithReply, followUp.handover};
}
