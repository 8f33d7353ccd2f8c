#include "economy/malls/InappSetting.h"

#include "data/save/DataManager.h"
#include "data/texts/DateWords.h"
#include "data/texts/T.h"
#include "economy/cells/SellObj.h"
#include "economy/malls/Malls.h"
#include "economy/purchases/PurchaseDialog.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Text.h"
#include "hub/ControllCenter.h"
#include "hub/Guide.h"
#include "hub/floor/Countdown.h"
#include "hub/floor/Day.h"
#include "hub/floor/Flights.h"
#include "hub/floor/Sounds.h"
#include "life/FreeBoosts.h"
#include "online/AdManager.h"
#include "phone/PhoneControll.h"

namespace {

constexpr int sparrowsStars = 100, pointsAtOnce = 5;

constexpr std::pair<AdKind, FreeBoost> freeBoosts[]{{AdKind::Speed, freeSpeed}, {AdKind::Income, freePay}};

struct Rate {
    int gems;
    std::int64_t money;
};
constexpr std::array<Rate, 5> rates{
    {{500, 1'000'000}, {2'000, 5'000'000}, {3'000, 10'000'000}, {15'000, 50'000'000}, {30'000, 100'000'000}}};

Wares moneyForGems() {
    Wares wares;
    for (int number = 0; const auto& [gems, money] : rates) {
        Ware& ware = wares.emplace_back(
            Ware{.picture = emblemCell(Emblem::Money, ""), .name = moneyText(money), .price = Price::gems(gems)});
        ware.buy = [order = orderOf(PurchaseKind::MoneyForGems, number++, ware)] {
            if (!told(whyNotPay(order.price))) askToBuy(order);
        };
    }
    return wares;
}

bool Get_GM(const Order& order) {
    if (!pay(order.price)) return false;
    giveMoney(rates.at(order.uid).money, hub().PC_->object());
    guide().on(Event::MoneyEarned);
    return true;
}

// A stamp that can't be read brings no new points.
void MiniGamePointSetting() {
    GoodsData& goods = saved().Goodsdata;
    const DayCheck day = checkDay(goods.TodayMiniPointGetTime);
    if (day == DayCheck::Same || day == DayCheck::Offline) return;
    change(goods).TodayMiniPointGetTime = stampOf();
    if (day == DayCheck::New) goods.MiniGameGet_today = goods.MiniGameGet_ads = false;
}

void MiniPointGet(bool GoodsData::* taken) {
    sfx(Sfx::Coins);
    GoodsData& goods = change(saved().Goodsdata);
    goods.*taken = true;
    goods.MiniPoint += pointsAtOnce;
}

Ware pointsWare(int word, bool taken, std::function<void()> take) {
    return {.picture = {{{"IconSprite", Icon::Medal}}},
            .name = T::W(word),
            .count = format("+{0}", pointsAtOnce),
            .label = T::W(taken ? 182 : 154),  // “Done” “Get”
            .buy = taken ? nullptr : std::move(take)};
}

}  // namespace

void InappSetting::bind(Binder& b) {
    b("Btn_Lock", Btn_Lock);
    b("Boosts", boosts);
    b("Points", points);
    b("MoneyForGems", exchange);
    b("text_minigamepoint", text_minigamepoint);
    b("Dot_minigame", Dot_minigame);
    Btn_Lock->setReadyText("W154");  // “Get”
    Btn_Lock->follow(Timer::Sparrow, [this] { Btn_SparrowGift(); });
}

void InappSetting::shown() {
    MiniGamePointSetting();
    AdsBuffSetting();
    MiniGamePointSetting2();
    showWares(*exchange, moneyForGems());
}

void InappSetting::Btn_SparrowGift() {
    sfx(Sfx::Coins);
    startTimer(Timer::Sparrow);
    giveStars(sparrowsStars, Btn_Lock->object(), 5);
}

void InappSetting::AdsBuffSetting() {
    Wares wares;
    for (const auto& [kind, boost] : freeBoosts) {
        const int weeks = boost.weeksLeft();
        Ware& ware =
            wares.emplace_back(Ware{.picture = {{{"IconSprite", boost.icon}}},
                                    // “Free Boost: {0}”
                                    .name = format(T::W(411), format("{0} +{1}%", T::W(boost.word), boost.percent)),
                                    .count = "+" + weeksInLabel(FreeBoost::weeks),
                                    .label = T::W(154)});  // “Get”
        if (weeks > 0) ware.label = weeksInLabel(weeks) + " / " + weeksInLabel(FreeBoost::weeks);
        else
            ware.buy = [this, kind] {
                hub()._admanager->ShowRewardedVideoButtonClicked(kind);
                AdsBuffSetting();
            };
    }
    showWares(*boosts, wares);
}

bool InappSetting::pointsWait() {
    MiniGamePointSetting();
    return !saved().Goodsdata.MiniGameGet_today;
}

void InappSetting::MiniGamePointSetting2() {
    const GoodsData& goods = saved().Goodsdata;
    text_minigamepoint->set(format("{0:n0}", goods.MiniPoint));
    Dot_minigame->setShown(!goods.MiniGameGet_today);
    showWares(*points, {pointsWare(1202, goods.MiniGameGet_today, [this] { MiniPoint_Today(); }),
                        pointsWare(1203, goods.MiniGameGet_ads, [this] { MiniPoint_Ads(); })});
}

void InappSetting::MiniPoint_Today() {
    MiniPointGet(&GoodsData::MiniGameGet_today);
    MiniGamePointSetting2();
}

void InappSetting::MiniPoint_Ads() {
    // “Not ready yet. Please try again later.”
    if (online() && !hub()._admanager->isRewardedVideoAvailable) return tell(T::S(449));
    hub()._admanager->ShowRewardedVideoButtonClicked(AdKind::MiniPoints);
    MiniGamePointSetting2();
}

void addFreeRewards(ControllCenter& hub) {
    templates().component<InappSetting>();
    hub.PC_->apps.add(PhoneApp::FreeRewards, {"economy/free-rewards"});
    hub.purchase->kinds.add(PurchaseKind::MoneyForGems, {.deed = Get_GM, .payment = Payment::ByDeed});
    hub._admanager->kinds.add(AdKind::MiniPoints, [] { MiniPointGet(&GoodsData::MiniGameGet_ads); });
    for (const auto& [kind, boost] : freeBoosts)
        hub._admanager->kinds.add(kind, [boost] {
            sfx(Sfx::Pling);
            boost.begin();
        });
}
