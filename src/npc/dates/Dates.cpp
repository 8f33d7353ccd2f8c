/*
 * Looks up a friend's romance, finds the next open date and stores the choice before travelling
 * there.
 */
#include "npc/dates/Dates.h"

#include "hub/floor/Things.h"
#include "npc/Sweetheart.h"
#include "npc/dates/LoveDateManager.h"
#include "phone/messages/Threads.h"

const Romance* romanceWith(int uid) {
    // Same order as the Friend numbers: uid minus Nora is the index.
    constexpr std::array all{&withNora, &withTimo, &withLila, &withRosa, &withMika, &withHugo, &withElio};
    return uid >= Friend::Nora && uid < Friend::count ? all[uid - Friend::Nora] : nullptr;
}

std::optional<int> nextDate(int uid) {
    if (!romanceWith(uid)) return {};
    // Tier 2 offers only dates 0 and 1.
    for (int date = 0; date < loveTier(loveOf(uid)); ++date)
        if (!GetNPCMryByUID(uid).at(date)) return date;
    return {};
}

void goOnDate(int uid, int index) {
    LoveDateManager::NowLoveDateMode = uid;
    LoveDateManager::NowLoveDateMode_index = index;
    travelTo(romanceWith(uid)->outings.at(index).place);
}
