#include "economy/malls/ItemMall.h"

#include "data/save/DataManager.h"
#include "data/tables/Collections.h"
#include "data/tables/ItemLists.h"
#include "data/texts/T.h"
#include "economy/cells/SellObj.h"
#include "economy/malls/Malls.h"
#include "economy/purchases/PlainPurchases.h"
#include "economy/purchases/PurchaseDialog.h"
#include "economy/rewards/Draws.h"
#include "engine/base/Format.h"
#include "engine/base/Random.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Text.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Bag.h"
#include "hub/floor/Countdown.h"
#include "hub/floor/Day.h"
#include "online/AdManager.h"
#include "phone/PhoneControll.h"

namespace {

constexpr std::size_t offersADay = 3;
constexpr int soldADay = 10, weeksToNextFood = 4, roomAtOnce = 10, mostExtraRoom = 100;
constexpr Price priceOfRoom = Price::money(20'000'000);

int leftToday() { return soldADay - saved().Settingdata.Save_TodayitemBuyEx; }

void ItemReset() {
    SettingData& settings = change(saved().Settingdata);
    settings.Save_TodayitemBuyEx = 0;
    settings.Save_TodayItem.clear();
    while (settings.Save_TodayItem.size() < offersADay) settings.Save_TodayItem.push_back(GetItemIndex());
}

void ItemRoom_TimeCheck() {
    SettingData& settings = saved().Settingdata;
    const auto onSale = [](int uid) { return contains(ItemGetNum, uid); };
    const bool whole =
        settings.Save_TodayItem.size() == offersADay && std::ranges::all_of(settings.Save_TodayItem, onSale);
    if (newDay(settings.LastTime_Itemmall) || !whole) ItemReset();
}

Refusal whyNotBuy(const Order& order) {
    if (leftToday() < 1) return T::S(264);  // “That's all for today. Come back tomorrow!”
    if (const Refusal lacking = whyNotPay(order.price)) return lacking;
    return whyNoRoomFor(order.uid);
}

bool Get_Item(const Order& order) {
    change(saved().Settingdata).Save_TodayitemBuyEx += order.quantity;
    give(Rewards(order.quantity, Reward::item(order.uid)));
    return true;
}

void AdsItemReward() {
    startTimer(Timer::FreeItem);
    give({Reward::item(dice().oneOf(GetItme_num))});
}

void Get_Food() {
    change(saved().Characterdata).ItemAdsFoodWeek = weeksToNextFood;
    give({Reward::food(dice().below(static_cast<int>(saved().Recipedata.Get.size())))});
}

}  // namespace

void ItemMall::bind(Binder& b) {
    Ref<Countdown> freeItem;
    b("TodayItems", TodayItems);
    b("text_todayBuy", text_todayBuy);
    b("text_FreeItem", text_FreeItem);
    b("Btn_Lock", freeItem);
    b("FreeFood", freeFood);
    b("Trs_foodMax", Trs_foodMax);
    freeItem->follow(Timer::FreeItem, [] { hub()._admanager->ShowRewardedVideoButtonClicked(AdKind::Item); });
}

void ItemMall::shown() {
    ItemRoom_TimeCheck();
    text_FreeItem->set(format(T::S(182), T::W(355)));  // “Free {0}” “Item”
    GetTodayItem();
    AdsFoodSetting();
    FoodMaxUISetting();
}

void ItemMall::GetTodayItem() {
    text_todayBuy->set(format("{0} ({1}/{2})", T::W(283), soldADay - leftToday(), soldADay));  // “Bought today”
    Wares offers;
    for (int uid : saved().Settingdata.Save_TodayItem) {
        Ware& offer = offers.emplace_back(itemWare(uid));
        Order order = orderOf(PurchaseKind::DailyItem, uid, offer);
        order.after = [this] { GetTodayItem(); };
        offer.rests = leftToday() < 1;
        offer.buy = [order] {
            if (!refused(whyNotBuy(order))) askToBuy(order);
        };
    }
    showWares(*TodayItems, offers);
}

void ItemMall::AdsFoodSetting() {
    constexpr int burger = 25;
    const int weeks = saved().Characterdata.ItemAdsFoodWeek;
    const std::string waiting = fill(T::W(1233), {{"num", weeks}});  // “In {num} wk”
    const auto Btn_AdsFood = [=, this] {
        if (refused(whyNoRoomForFood())) return;
        if (weeks > 0) return refuse(waiting);
        hub()._admanager->ShowRewardedVideoButtonClicked(AdKind::Food);
        AdsFoodSetting();
    };
    freeFood->SellObjFirstSetting({.picture = {{{"FoodSprite", burger}}},
                                   .name = T::W(567),                                          // “Free Food”
                                   .label = weeks > 0 ? waiting : T::W(online() ? 137 : 269),  // “Free” “Offline”
                                   .gift = weeks <= 0 && online(),
                                   .rests = weeks > 0 || !online(),
                                   .buy = Btn_AdsFood});
}

void ItemMall::FoodMaxUISetting() {
    const int extra = saved().Characterdata.FoodMax;
    Ware upgrade{.picture = {{{"Fridge", 0}}},
                 .name = format("{0} +{1}", T::W(551), roomAtOnce),  // “Fridge”
                 .count = format("{0:n0} → {1:n0}", FoodMax + extra, FoodMax + extra + roomAtOnce),
                 .price = priceOfRoom};
    Order order = orderOf(PurchaseKind::FoodRoom, -1, upgrade);
    order.after = [this] { FoodMaxUISetting(); };
    upgrade.buy = [order] { askToBuy(order); };
    Trs_foodMax->SellObjFirstSetting(upgrade);
    Trs_foodMax->object().parent()->setShown(extra < mostExtraRoom);
}

void addItemMall(ControllCenter& hub) {
    templates().component<ItemMall>();
    hub.PC_->apps.add(PhoneApp::ItemShop, {"economy/item-shop"});
    hub.purchase->kinds.add(PurchaseKind::DailyItem,
                            {Get_Item, [](const Order& order) { return std::min(leftToday(), roomForItem(order)); }});
    hub.purchase->kinds.add(PurchaseKind::FoodRoom, moreRoom(&CharacterData::FoodMax, roomAtOnce));
    hub._admanager->kinds.add(AdKind::Item, AdsItemReward);
    hub._admanager->kinds.add(AdKind::Food, Get_Food);
}
