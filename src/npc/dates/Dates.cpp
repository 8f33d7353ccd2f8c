#include "npc/dates/Dates.h"

#include "data/records/MessageData.h"
#include "data/save/DataManager.h"
#include "hub/floor/Things.h"
#include "npc/dates/LoveDateManager.h"

const Romance* romanceWith(int uid) {
    constexpr std::array all{&withNora, &withTimo, &withLila, &withRosa, &withMika, &withHugo, &withElio};
    return uid >= Friend::Nora && uid < Friend::count ? all[uid - Friend::Nora] : nullptr;
}

std::optional<int> nextDate(int uid) {
    constexpr int inLove = 500, perDate = 200;
    const MessageData* thread = MessageList::MessageDataDic.find(uid);
    if (!thread || !romanceWith(uid)) return {};
    const auto& done = saved().NPCInfodata.*romanceWith(uid)->done;
    for (int date = 0; date < Romance::dates; ++date)
        if (!done.at(date) && thread->Love - inLove >= perDate * (date + 1)) return date;
    return {};
}

void goOnDate(int uid, int index) {
    LoveDateManager::NowLoveDateMode = uid;
    LoveDateManager::NowLoveDateMode_index = index;
    travelTo(romanceWith(uid)->outings.at(index).place);
}
