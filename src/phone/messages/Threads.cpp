#include "phone/messages/Threads.h"

#include "data/save/DataManager.h"
#include "data/tables/Ids.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Format.h"
#include "engine/text/TextLayout.h"
#include "phone/chat/MessageEmoji.h"
#include "phone/messages/Gifts.h"
#include "phone/messages/Messages.h"

namespace {

std::string giftWord(const MessageData& thread, std::size_t line) {
    const auto gift = std::ranges::find(thread.Giftdata, static_cast<int>(line), &GiftData::Index);
    if (gift == thread.Giftdata.end()) return {};
    return gift->Kind == Gifts::items ? TextSetting::Txt_Item_Lang.at(gift->UID)
                                      : T::W(Gifts::costumesOf(gift->Kind).word);
}

// What the player chose under the last question before this line
std::string answerWord(int npc, const MessageData& thread, std::size_t line) {
    const MessageScript& script = TextSetting::MessageInfo.at(npc);
    const int words = thread.Txtdata.at(line).Txtnum;
    const bool right = contains(Messages::rightAnswerLines, words);
    if (!right && !contains(Messages::wrongAnswerLines, words)) return {};
    while (line-- > 0) {
        const auto asked = std::ranges::find(script.Question, thread.Txtdata[line].Txtnum);
        if (thread.Txtdata[line].Me != Messages::Other || asked == script.Question.end()) continue;
        const auto question = static_cast<int>(asked - script.Question.begin());
        const int rightButton = script.Answer.at(question);
        return T::M2(MessageEmoji::label(npc, question, right ? rightButton : 1 - rightButton));
    }
    return {};
}

}  // namespace

MessageData& threadWith(int npc) {
    if (MessageData* thread = MessageList::MessageDataDic.find(npc)) return *thread;
    throw std::out_of_range(format("no thread with townsperson {0}", npc));
}

int loveOf(int npc) {
    const MessageData* thread = MessageList::MessageDataDic.find(npc);
    return thread ? thread->Love : 0;
}

std::vector<int> threadsByDate() {
    std::vector<int> people;
    for (const auto& [npc, thread] : MessageList::MessageDataDic) people.push_back(npc);
    std::ranges::stable_sort(people, std::greater(), [](int npc) { return threadWith(npc).Time; });
    return people;
}

std::string lineText(int npc, std::size_t line, Room room) {
    const MessageData& thread = threadWith(npc);
    const TxtData& words = thread.Txtdata.at(line);
    const std::string other = Messages::GetNPCName(npc);
    return fill(
        T::M(words.Txtnum),
        {{"name", room == Room::Bubble && words.Me == Messages::Player ? other : asName(saved().Characterdata.Me_Name)},
         {"othername", other},
         {"food", giftWord(thread, line)},
         {"answer", answerWord(npc, thread, line)}});
}

std::string fullName(int npc) {
    const int language = TextSetting::Langint;
    const std::string &family = TextSetting::NPCNameInfo.at(npc).LName[language], own = Messages::GetNPCName(npc);
    if (!saved().NPCInfodata.Name.at(npc).empty() || family.empty()) return own;
    constexpr std::array<int, 3> familyFirst{Language::Korean, Language::Chinese, Language::Japanese};
    return contains(familyFirst, language) ? family + own : own + " " + family;
}

std::string withLove(const std::string& name, int npc) {
    const int love = threadWith(npc).Love;
    const char* colour = saved().NPCInfodata.NPCLove.at(npc) ? "#FF0000" : love < 0 ? "#575798" : "#FFA3CC";
    return format("{0} (<color={1}>♥</color>{2:n0})", name, colour, love);
}
