#include "quests/VillagerRequests.h"

#include "data/records/InstNPCData.h"
#include "data/save/DataManager.h"
#include "data/tables/Ids.h"
#include "data/texts/TextSetting.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Bag.h"
#include "life/Calendar.h"

namespace {

constexpr auto countDeeds = ids<8>({0, 3, 4, 11, 12, 14, 15, 17});

int costumeTickets(int) { return saved().Goodsdata.Ticket_Cos; }

// All others want to see something.
struct Wish {
    int villager;
    int (*held)(int thing);
    std::array<int, 3> things = {};
};
constexpr Wish wishes[]{
    {1, itemCount, {51, 30, 49}},  {2, itemCount, {3, 10, 4}},      {5, itemCount, {37, 38, 50}},
    {7, itemCount, {52, 31, 30}},  {8, itemCount, {110, 111, 116}}, {10, itemCount, {53, 53, 123}},
    {16, itemCount, {70, 71, 72}}, {6, foodCount, {0, 23, 5}},      {13, foodCount, {5, 70, 46}},
    {18, foodCount, {13, 13, 13}}, {19, foodCount, {0, 0, 0}},      {9, costumeTickets},
};

bool isRequest(int number) { return number >= 0 && number < 3; }

bool anyVillager(bool (*fits)(int villager, const InstNPCData& request)) {
    return std::ranges::any_of(InstNPCList::InstNPCDataDic,
                               [fits](auto& one) { return isRequest(one.second.QNum) && fits(one.first, one.second); });
}

}  // namespace

int GetInstNpcCurrentEX(int villager, int request, int savedEx) {
    if (!isRequest(request)) return 0;
    if (contains(countDeeds, villager)) return savedEx;
    const auto wish = std::ranges::find(wishes, villager, &Wish::villager);
    return wish == std::end(wishes) ? 0 : wish->held(wish->things[request]);
}

bool IsInstNpcQuestComplete(int villager, int request, int savedEx) {
    const auto& targets = TextSetting::Txt_QQInstNPC_DoneEX;
    if (villager < 0 || villager >= std::ssize(targets)) return false;
    if (request < 0 || request >= std::ssize(targets[villager])) return false;
    return GetInstNpcCurrentEX(villager, request, savedEx) >= targets[villager][request];
}

// The first four always ask; from April on, two more do each month.
bool asksInMonth(int villager, int month) {
    constexpr int always = 4, secondRound = 13, never = 21;
    if (villager < always) return true;
    return villager < never && month == (villager < secondRound ? villager : villager - secondRound + always);
}

bool HasClearedInstNpcQuest() {
    return anyVillager([](int villager, const InstNPCData& request) {
        return request.Accept && IsInstNpcQuestComplete(villager, request.QNum, request.Ex);
    });
}

bool HasAvailableInstNpcQuest() {
    return anyVillager([](int villager, const InstNPCData& request) {
        return !request.Accept && asksInMonth(villager, hub().calendar->isNowMonth);
    });
}

bool HasClaimableInstNpcQuest() { return HasClearedInstNpcQuest() || HasAvailableInstNpcQuest(); }

std::optional<int> acceptedRequest(int villager) {
    const InstNPCData* request = InstNPCList::InstNPCDataDic.find(villager);
    return request && request->Accept && isRequest(request->QNum) ? std::optional(request->QNum) : std::nullopt;
}

void countForRequest(int villager, int amount) {
    if (acceptedRequest(villager)) change(InstNPCList::InstNPCDataDic)[villager].Ex += amount;
}
