// What is done when the player has bought something at a counter in town

#include <algorithm>

#include "data/save/DataManager.h"
#include "economy/counters/Counters.h"
#include "economy/counters/SanginControll.h"
#include "economy/counters/WeeklyLimits.h"
#include "economy/purchases/PlainPurchases.h"
#include "economy/rewards/Draws.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Bag.h"
#include "quests/VillagerRequests.h"
#include "university/ClickControll.h"
#include "world/places/RealUnivControll.h"
#include "world/travel/MapManager.h"

namespace {

constexpr int longestTraining = 100;  // seconds
constexpr int largestMeal = 10;       // portions
constexpr int ringsAtOnce = 10;

// One neighbour counts the cards. Another hopes for any prize at first, then for a fourth, then for a third.
bool scratch(const Order& order) {
    constexpr int counter = 11, gambler = 3;
    constexpr RewardKind hopes[]{RewardKind::FifthPrize, RewardKind::FourthPrize, RewardKind::ThirdPrize};
    change(saved().Characterdata).TodayloEx += order.quantity;
    const Rewards cards = several(order.quantity, [] { return Reward{DrawPrize()}; });
    countForRequest(counter, order.quantity);
    if (const auto stage = acceptedRequest(gambler))
        for (const Reward& card : cards)
            if (card.kind != RewardKind::LotteryBlank && card.kind <= hopes[*stage]) countForRequest(gambler);
    give(cards);
    return true;
}

PurchaseDialog::Kind boxes(int (*draw)()) {
    const auto open = [draw](const Order& order) {
        constexpr int collector = 12;
        CharacterData& player = change(saved().Characterdata);
        player.AlpacaEx += order.quantity;
        player.TodayAlpaEx += order.quantity;
        countForRequest(collector, order.quantity);
        give(several(order.quantity, [draw] { return Reward::item(draw()); }));
        return true;
    };
    return {open, [](const Order&) { return boxesLeft(); }};
}

bool takeAway(const Order& order) {
    change(saved().Settingdata).Save_TodayCSVBuyEx += order.quantity;
    give(Rewards(order.quantity, Reward::food(order.uid)));
    return true;
}

int leftToTakeAway(const Order&) { return std::min(foodRoom(), leftAtCornerShop()); }

bool buyAtCornerShop(const Order& order) {
    change(saved().Settingdata).Save_TodayCSVBuyEx += order.quantity;
    return buyItems(order);
}

// The fee is taken with the points.
bool train(const Order& order) {
    if (told(whyNotPay(order.total()))) return false;
    hub()._sangin->Btn_Exit();
    hub()._click->ClickerFirstSetting(order.uid, order.quantity, order.total());
    return true;
}

bool haveLunch(const Order& order) {
    hub()._sangin->Btn_Exit();
    hub().MM->_univ20000->HallFirstSetting(order.uid, order.quantity);
    return true;
}

}  // namespace

void addTownPurchases(ControllCenter& hub) {
    auto& kinds = hub.purchase->kinds;
    kinds.add(PurchaseKind::Lottery, {scratch, [](const Order&) { return scratchCardsLeft(); }});
    kinds.add(PurchaseKind::CreatureBox, boxes(GetRandomAlpaca));
    kinds.add(PurchaseKind::DeluxeCreatureBox, boxes(GetRandomAlpaca2));
    kinds.add(PurchaseKind::Ring,
              {buyItems, [](const Order& order) { return std::min(roomForItem(order), ringsAtOnce); }});
    kinds.add(PurchaseKind::Takeaway, {takeAway, leftToTakeAway});
    kinds.add(PurchaseKind::CornerShop,
              {buyAtCornerShop, [](const Order& order) { return std::min(leftAtCornerShop(), roomForItem(order)); }});
    kinds.add(
        PurchaseKind::Training,
        {.deed = train, .most = [](const Order&) { return longestTraining; }, .payment = Payment::ByDeed, .unit = 329});
    kinds.add(PurchaseKind::CanteenMeal, {haveLunch, [](const Order&) { return largestMeal; }});
}
