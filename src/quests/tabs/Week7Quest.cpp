/*
 * Shows the seven-day board and passes taps on to SevenDays, which holds the rules and the state.
 * Opening it first lets the date move the board on, then fills all the rows, then scrolls to the
 * present day. Each tap on a gift fills all the rows again, so nothing about the gifts is kept
 * here.
 */
#include "quests/tabs/Week7Quest.h"

#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "economy/cells/ItemControll.h"
#include "economy/rewards/Currencies.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Button.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/Text.h"
#include "quests/tabs/SevenDays.h"

namespace {

// bind and UISetting both find the slots by these names, so they must match the objects in each
// row.
const char* slotOf(GiftColumn column) {
    return column == GiftColumn::Free ? "Btn_GetFreeReward" : "Btn_GetSpecialReward";
}

// The drawn gifts come first, since their uid is still 0 and would name the wrong item. A rarity
// is put in front of the word, in brackets.
std::string nameOf(const DayGift& gift) {
    if (gift.rarity) return format("[{1}] {0}", T::W(gift.word), T::W(gift.rarity));
    if (gift.word) return T::W(gift.word);
    if (gift.reward.kind == RewardKind::Item) return TextSetting::Txt_Item_Lang.at(gift.reward.uid);
    return T::W(currencyOf(gift.reward.kind).word);
}

std::string amountOf(Reward reward) {
    if (reward.kind == RewardKind::Money) return moneyText(static_cast<double>(reward.amount));
    return format("×{0:n0}", reward.amount);
}

// What is still to be drawn shows all that it may be, in turn.
CellLook pictureOf(const DayGift& gift) {
    if (gift.anyOf.empty()) return {rewardCell(gift.reward).frames};
    CellLook look;
    for (int uid : gift.anyOf) look.frames.push_back({"ItemSprite", uid});
    return look;
}

void showSlot(Object& slot, GiftColumn column, int day) {
    const DayGift& gift = giftOf(column, day);
    const bool taken = giftTaken(column, day);
    slot.find("Picture")->get<ItemControll>().ItemSetting(pictureOf(gift));
    slot.find("Name")->get<Text>().set(nameOf(gift));
    slot.find("Amount")->get<Text>().set(amountOf(gift.reward));
    slot.find("Ticked")->setShown(taken);
    // A gift can be tapped from its day on, also on later days, until it is taken.
    slot.get<Button>().enable(dayReached(day) && !taken);
    slot.get<Box>().wear("done", taken);
}

}  // namespace

void Week7Quest::bind(Binder& b) {
    b("Day", days);
    b("List", list);
    // The loop's values are copied into each function, which runs long after the loop has ended.
    for (int day = 0; day < boardDays; ++day)
        for (GiftColumn column : giftColumns)
            b(format("Day{0}/{1}", day, slotOf(column)), [this, column, day] {
                takeGift(column, day);
                UISetting();
            });
}

void Week7Quest::shown() {
    // This may start a new day or week, so it has to come before anything is drawn.
    week7Q_TimeCheck();
    UISetting();
    SetListPositionByDay();
}

void Week7Quest::UISetting() {
    for (int day = 0; day < boardDays; ++day) {
        Object& marker = *days[day]->find("Marker");
        marker.get<Box>().wear("chosen", dayReached(day));
        marker.find("Number")->get<Text>().set(format(T::W(1900), day + 1));  // “Day {0}”
        for (GiftColumn column : giftColumns) showSlot(*days[day]->find(slotOf(column)), column, day);
    }
}

void Week7Quest::SetListPositionByDay() {
    // How many rows to scroll past on each day. On day 5 the index is 4 and the value 2, so rows
    // of 100 with a gap of 10 scroll to 220.
    constexpr std::array<float, boardDays> rowsAbove{0, 0, 1, 1, 2, 3, 3};
    // The sizes read below are right only once the layout is done.
    layOut();
    const float row = days[0]->get<Box>().size().y + list->object().get<Box>().rowGap();
    list->scrollTo(row * rowsAbove.at(saved().Settingdata.week7Q_Day - 1));
}
