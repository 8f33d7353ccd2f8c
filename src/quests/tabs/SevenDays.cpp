/*
 * Keeps the state of the seven-day board: the day it has come to and the gifts taken in both
 * columns. The saved day counts from 1 and the day in each call from 0, so a day is reached when
 * it is less than the saved one. week7Q_TimeCheck moves the board on and belongs before a look at
 * it.
 */
#include "quests/tabs/SevenDays.h"

#include "data/save/DataManager.h"
#include "data/tables/Creatures.h"
#include "engine/base/Random.h"
#include "hub/floor/Day.h"

namespace {

// Both ends belong to the range: 93 to 109 are 17 ids, and 110 to 121 are 12.
constexpr auto seeds = ids<17>({{93, 109}});
constexpr auto produce = ids<12>({{110, 121}});

// A row for each day, and in it the gifts in the order of GiftColumn's values. The uid 0 only
// holds the place until draw picks one.
constexpr DayGift gifts[boardDays][2]{
    {{Reward::money(3'000'000)}, {Reward::tickets(RewardKind::CostumeTicket, 20)}},
    {{Reward::gems(500)}, {Reward::tickets(RewardKind::PetCostumeTicket, 20)}},
    {{Reward::stars(1000)}, {Reward::tickets(RewardKind::PetTicket, 10)}},
    {{Reward::item(Item::LovePotion, 5)}, {Reward::item(Item::EpicLovePotion, 5)}},
    {{Reward::item(0, 10), seeds, 619}, {Reward::item(0, 10), produce, 620}},
    {{Reward::item(Item::GemRing)}, {Reward::item(Item::StarRing)}},
    {{Reward::item(0, 3), CreatureRank_rare, 433, 470}, {Reward::item(0, 1), CreatureRank_epic, 433, 472}},
};

std::array<bool, boardDays>& marks(GiftColumn column) {
    return column == GiftColumn::Free ? saved().Settingdata.week7Q_Get : saved().Settingdata.week7Q_SpeGet;
}

// The reward is copied first, so the table keeps its 0 and the next draw is free again.
Reward draw(const DayGift& gift) {
    Reward reward = gift.reward;
    if (!gift.anyOf.empty()) reward.uid = dice().oneOf(gift.anyOf);
    return reward;
}

void ResetWeek() {
    Rewards left;
    for (GiftColumn column : giftColumns) {
        for (int day = 0; day < boardDays; ++day)
            if (!giftTaken(column, day)) left.push_back(draw(giftOf(column, day)));
        // Cleared only after the column has been gone through, or gifts already taken would be
        // given again.
        marks(column) = {};
    }
    change(saved().Settingdata).week7Q_Day = 1;
    if (!left.empty()) give(std::move(left));
}

}  // namespace

const DayGift& giftOf(GiftColumn column, int day) { return gifts[day][static_cast<int>(column)]; }
bool giftTaken(GiftColumn column, int day) { return marks(column).at(day); }
bool dayReached(int day) { return day < saved().Settingdata.week7Q_Day; }

void takeGift(GiftColumn column, int day) {
    if (dayReached(day) && claim(marks(column).at(day), {draw(giftOf(column, day))})) save(saved().Settingdata);
}

void week7Q_TimeCheck() {
    const DayCheck day = checkDay(saved().Settingdata.LastTime_week7Q);
    // Without a sure date the old stamp stays, so the new day can still be counted later.
    if (day == DayCheck::Same || day == DayCheck::Offline) return;
    SettingData& board = change(saved().Settingdata);
    board.LastTime_week7Q = stampOf();
    // Only a new date counts up. From 7 the day goes to 8, which is past the board, and ResetWeek
    // sets it back to 1.
    if (day == DayCheck::New && ++board.week7Q_Day > boardDays) ResetWeek();
}

bool CanGetAnyTodayWeek7Reward() {
    // Only the present day's two gifts are looked at; older ones left lying do not count here.
    const int today = saved().Settingdata.week7Q_Day - 1;
    return !giftTaken(GiftColumn::Free, today) || !giftTaken(GiftColumn::Special, today);
}

bool sevenDaysWait() {
    return CanGetAnyTodayWeek7Reward() || checkDay(saved().Settingdata.LastTime_week7Q) == DayCheck::New;
}
