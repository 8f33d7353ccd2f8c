/*
 * Keeps the state of the villagers' requests, from offer through acceptance to reward. A record
 * holds the number of the current request, whether it is accepted, and a count of deeds. Progress
 * comes either from that count or from what the player holds right now, as the wishes table says.
 * handInRequest takes the goods, moves the record on to the next request and gives the reward.
 */
#include "quests/VillagerRequests.h"

#include "data/records/InstNPCData.h"
#include "data/save/DataManager.h"
#include "data/tables/Ids.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "home/bag/BagDeeds.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Bag.h"
#include "hub/floor/Sounds.h"
#include "life/Calendar.h"

namespace {

constexpr int villagerCount = 22;
// For these the saved count is the progress. They must not stand in the wishes table as well,
// since GetInstNpcCurrentEX looks here first.
constexpr auto countDeeds = ids<8>({0, 3, 4, 11, 12, 14, 15, 17});

// All others want something out of the bag.
struct Goods {
    // held tells how much there is and take removes it, saying whether that worked. Both get the
    // thing's number, which the costume tickets ignore.
    int (*held)(int thing);
    bool (*take)(int thing, int amount);
};
constexpr Goods items{itemCount, handOver};
// Food goes one portion at a time until takeFood refuses. The answer is true only if no portion is
// left to take.
constexpr Goods foods{foodCount, [](int food, int portions) {
                          while (portions > 0 && takeFood(food)) --portions;
                          return portions == 0;
                      }};
constexpr Goods costumeTickets{[](int) { return saved().Goodsdata.Ticket_Cos; },
                               [](int, int amount) { return pay(Price::tickets(RewardKind::CostumeTicket, amount)); }};

struct Wish {
    int villager;
    const Goods* goods;
    std::array<int, 3> things = {};
};
// The three things belong to requests 0, 1 and 2 in this order; how many are wanted stands in
// Txt_QQInstNPC_DoneEX. The same thing may be asked for again, as villager 18 does with 13.
constexpr Wish wishes[]{
    {1, &items, {51, 30, 49}},  {2, &items, {3, 10, 4}},      {5, &items, {37, 38, 50}},
    {7, &items, {52, 31, 30}},  {8, &items, {110, 111, 116}}, {10, &items, {53, 53, 123}},
    {16, &items, {70, 71, 72}}, {6, &foods, {0, 23, 5}},      {13, &foods, {5, 70, 46}},
    {18, &foods, {13, 13, 13}}, {19, &foods, {0, 0, 0}},      {20, &foods, {100, 103, 104}},
    {9, &costumeTickets},
};

const Wish* wishOf(int villager) {
    const auto wish = std::ranges::find(wishes, villager, &Wish::villager);
    return wish == std::end(wishes) ? nullptr : wish;
}

// A villager whose third request is done has QNum 3. This check keeps such a record out of the
// lists and out of the three-entry arrays.
bool isRequest(int number) { return number >= 0 && number < 3; }

// Takes a plain function pointer, so the lambdas passed in cannot capture; what else they need
// they get from hub().
std::vector<int> villagersWhere(bool (*fits)(int villager, const InstNPCData& request)) {
    std::vector<int> villagers;
    for (const auto& [villager, request] : InstNPCList::InstNPCDataDic)
        if (isRequest(request.QNum) && fits(villager, request)) villagers.push_back(villager);
    return villagers;
}

bool isCleared(int villager, const InstNPCData& request) {
    return request.Accept && IsInstNpcQuestComplete(villager, request.QNum, request.Ex);
}

}  // namespace

// The subscript alone makes a missing record, and a present one keeps its state.
void postRequests() {
    for (int villager = 0; villager < villagerCount; ++villager) change(InstNPCList::InstNPCDataDic)[villager];
}

// For goods this is what is held now, so progress falls again when the player uses them up. A
// villager in neither table, such as 21, gets 0.
int GetInstNpcCurrentEX(int villager, int request, int savedEx) {
    if (!isRequest(request)) return 0;
    if (contains(countDeeds, villager)) return savedEx;
    const Wish* wish = wishOf(villager);
    return wish ? wish->goods->held(wish->things[request]) : 0;
}

// Villagers or requests outside the table of targets are never complete, so callers need not check
// the range.
bool IsInstNpcQuestComplete(int villager, int request, int savedEx) {
    const auto& targets = TextSetting::Txt_QQInstNPC_DoneEX;
    if (villager < 0 || villager >= std::ssize(targets)) return false;
    if (request < 0 || request >= std::ssize(targets[villager])) return false;
    return GetInstNpcCurrentEX(villager, request, savedEx) >= targets[villager][request];
}

// From April on, two ask in each month.
std::optional<int> monthOf(int villager) {
    // Villagers 4 to 12 ask in the month of their own number. From 13 on the months begin again at
    // 4: 13 gives 13 - 13 + 4 = 4, and 20 gives 11.
    constexpr int always = 4, secondRound = 13;
    if (villager < always) return {};
    return villager < secondRound ? villager : villager - secondRound + always;
}

// An empty monthOf is replaced by the month in question, so villagers 0 to 3 match each month.
// Villager 21 is ruled out first, as monthOf would give 12.
bool asksInMonth(int villager, int month) {
    constexpr int never = 21;
    return villager < never && monthOf(villager).value_or(month) == month;
}

bool asksForFood(int villager) { return wishOf(villager) && wishOf(villager)->goods == &foods; }

std::vector<int> offeredVillagers() {
    return villagersWhere([](int villager, const InstNPCData& request) {
        return !request.Accept && asksInMonth(villager, hub().calendar->isNowMonth);
    });
}

std::vector<int> acceptedVillagers() {
    return villagersWhere([](int, const InstNPCData& request) { return request.Accept; });
}

bool HasClearedInstNpcQuest() { return !villagersWhere(isCleared).empty(); }
bool HasAvailableInstNpcQuest() { return !offeredVillagers().empty(); }
bool HasClaimableInstNpcQuest() { return HasClearedInstNpcQuest() || HasAvailableInstNpcQuest(); }

// Says which request is accepted, not whether it is done. Empty if there is no record or all three
// are finished.
std::optional<int> acceptedRequest(int villager) {
    const InstNPCData* request = InstNPCList::InstNPCDataDic.find(villager);
    return request && request->Accept && isRequest(request->QNum) ? std::optional(request->QNum) : std::nullopt;
}

// Does nothing without an accepted request, so features may report deeds at any time.
void countForRequest(int villager, int amount) {
    if (acceptedRequest(villager)) change(InstNPCList::InstNPCDataDic)[villager].Ex += amount;
}

void acceptRequest(int villager) { change(InstNPCList::InstNPCDataDic)[villager].Accept = true; }

// The table names gems, money and stars by 0 to 2, and items by their own numbers.
std::optional<Reward> requestReward(int villager, int request) {
    constexpr std::array currencies{RewardKind::Gems, RewardKind::Money, RewardKind::Stars};
    const int kind = TextSetting::Txt_QQInstNPC_RewardKind.at(villager).at(request);
    const int amount = TextSetting::Txt_QQInstNPC_RewardEX.at(villager).at(request);
    // A negative kind means no reward. Kinds 0 to 2 pick a currency, and from 3 on the kind is the
    // item's number: 30 gives item 30.
    if (kind < 0) return {};
    return kind < std::ssize(currencies) ? Reward{currencies[kind], 0, amount} : Reward::item(kind, amount);
}

// True at 5, 10 and so on, but not at 0, where no request has been done yet.
bool presentWaits(int villager) {
    constexpr int every = 5;
    const int love = saved().Questdata.InstNPCQuest.at(villager);
    return love > 0 && love % every == 0;
}

void handInRequest(int villager) {
    InstNPCData& record = change(InstNPCList::InstNPCDataDic)[villager];
    // Copied, because the record is overwritten below while the reward still needs the old number.
    const int request = record.QNum;
    if (!isCleared(villager, record)) return;
    // “{name} has a present for you! Go and say hello first.”
    if (presentWaits(villager)) return tell(fill(T::S(730), {{"name", TextSetting::Txt_InstNPC_Name.at(villager)}}));
    const Wish* wish = wishOf(villager);
    // If the goods cannot be taken, it ends here with the record unchanged. Villagers who count
    // deeds have no wish and skip this.
    if (wish && !wish->goods->take(wish->things[request], TextSetting::Txt_QQInstNPC_DoneEX[villager][request])) return;

    sfx(Sfx::Click);
    // Only QNum is given, so acceptance and the count of deeds fall back to their defaults and the
    // next request has to be accepted anew.
    record = {.QNum = request + 1};
    ++change(saved().Questdata).InstNPCQuest.at(villager);
    if (const auto reward = requestReward(villager, request)) give({*reward});
}
