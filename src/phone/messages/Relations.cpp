// Messages, as far as it is about people and not about their threads

#include "data/records/MessageData.h"
#include "data/save/DataManager.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Format.h"
#include "engine/base/Log.h"
#include "engine/text/TextLayout.h"
#include "home/RoomGuests.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Bonus.h"
#include "phone/messages/Messages.h"

namespace {

struct Band {
    int upTo, word;
};

int wordFor(int score, std::initializer_list<Band> bands, int beyond) {
    for (auto [upTo, word] : bands)
        if (score <= upTo) return word;
    return beyond;
}

}  // namespace

std::string Messages::GetNPCName(int uid) {
    const std::string& given = saved().NPCInfodata.Name.at(uid);
    return given.empty() ? TextSetting::NPCNameInfo.at(uid).Name[TextSetting::Langint] : asName(given);
}

void Messages::MakeLove(int npc, int other) {
    constexpr int inLove = 480;
    MessageData* thread = MessageList::MessageDataDic.find(npc);
    if (!thread) return logWarning(format("유저 {0}의 데이터를 찾을 수 없습니다.", npc));
    save(MessageList::MessageDataDic);

    const int more = 1 + static_cast<int>(bonus(BonusKind::Love).from(BonusSource::Potion));
    const auto feeling = std::ranges::find(thread->Lovedata, other, &LoveData::UID);
    if (feeling == thread->Lovedata.end()) return thread->Lovedata.push_back({other, more});
    feeling->relLove += more;
    if (feeling->relLove >= inLove) hub().guests->showHeart(npc);
}

int Messages::GetLoveText(int score) {
    return wordFor(
        score, {{99, 113}, {149, 111}, {199, 106}, {249, 107}, {299, 97}, {349, 98}, {400, 103}, {449, 99}, {499, 108}},
        100);
}

int Messages::GetLoveText_notFirend(int score) {
    return wordFor(score, {{0, 102}, {100, 113}, {200, 107}, {300, 103}, {400, 104}}, 108);
}

int Messages::GetRelationText(int affinity, int affection) {
    const int lower = std::min(affinity, affection), higher = std::max(affinity, affection);
    if (affinity < 0) return affection > 0 ? 112 : 102;
    if (lower >= 400) return lower >= 500 ? 100 : 107;
    if (affinity >= 400 && affection < 250) return affinity >= 500 ? 98 : 99;
    if (affection >= 400 && affinity < 250) return affection >= 500 ? 104 : 103;
    if (affection == 0) return affinity < 100 ? 113 : 107;
    return higher >= 100 && higher < 400 ? 111 : 113;
}
