/*
 * Runs a bet on a share price that moves along a random chart. StockFirstSetting chooses the kind
 * of game and shows the order screen, the buttons change NowEX, and Btn_ok starts runChart, which
 * animates a chart drawn beforehand and ends in settle. Ordering takes no money: only the
 * difference between the last price and the starting price, times the shares, is moved at the end.
 * Kind decides the limit on shares, the broker and the way of settling.
 */
#include "quests/games/Event_Stock.h"

#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "economy/MoneyControll.h"
#include "engine/base/Format.h"
#include "engine/base/OnExit.h"
#include "engine/base/Random.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Box.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "figures/drawings/PeoplePictures.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Counting.h"
#include "hub/floor/Flights.h"
#include "life/week/StatuControll.h"
#include "npc/TownLooks.h"
#include "phone/EventResult.h"
#include "phone/PhoneControll.h"
#include "quests/games/StockBar.h"
#include "ui/effects/AudioControll.h"

namespace {

constexpr std::int64_t PriceItem = 100'000;
constexpr float baseY = -15, yLimit = 100;  // on the chart
constexpr int maxBars = 35;

struct Candle {
    float from, to;
};

// Each candle begins a little below the end of the one before: the market leans against the player.
std::vector<Candle> drawChart() {
    constexpr float maxChange = 50;
    std::vector<Candle> candles;
    for (float height = baseY; std::ssize(candles) < maxBars;) {
        // The step down is 0.8 to 1.2 units, or 400 to 600 money a share. Clamping both ends keeps
        // a candle on the chart even after a long run in one direction.
        const float from = std::clamp(height + dice().real(-1.2f, -0.8f), -yLimit, yLimit);
        height = std::clamp(from + dice().real(-maxChange, maxChange), -yLimit, yLimit);
        candles.push_back({from, height});
    }
    return candles;
}

Look brokerOf(int kind) {
    return kind == Event_Stock::FromLink ? friendLook(Friend::Hugo) : Look{.hair = 91, .accessory = 0, .skin = 5};
}

std::string inMoney(std::int64_t amount) { return moneyText(static_cast<double>(amount)); }

void settleWithHugo(std::int64_t profit) {
    constexpr int winnerCard = 97, loserCard = 98;
    if (profit > 0) giveMoney(profit, hub().PC_->object());
    else hub().MoneyCont->UseMoney(-profit);
    EventResult::finishRequest(Friend::Hugo, profit > 0 ? winnerCard : loserCard);
}

void settleWithClub(std::int64_t profit) {
    hub().Statu_->settleWithStocks();
    if (profit > 0) hub().MoneyCont->GetMoney2(profit);
    else hub().MoneyCont->UseMoney(-profit);
}

}  // namespace

// At baseY a share costs exactly PriceItem, and at height 20 it costs 100,000 + 35 * 500 =
// 117,500. The chart's limits give 57,500 and 157,500, so a share never becomes worthless.
std::int64_t Event_Stock::sharePrice(float chartHeight) {
    constexpr double moneyAUnit = 500;
    return PriceItem + static_cast<std::int64_t>(std::floor((chartHeight - baseY) * moneyAUnit));
}

void Event_Stock::bind(Binder& b) {
    b("UI0", orderScreen);
    b("UI1", chartScreen);
    b("TesStock", TesStock);
    b("_head", _head);
    b("text_Talk", talk);
    b("text_selectitemprice", text_selectitemprice);
    b("text_updownprice", text_updownprice);
    b("text_EX", text_EX);
    b("text_NowPirce", text_NowPirce);
    b("text_NowPirce2", text_NowPirce2);
    b("Btn_Plus", &Event_Stock::Btn_Plus);
    b("Btn_Max", &Event_Stock::Btn_Max);
    b("Btn_ok", &Event_Stock::Btn_ok);
    // NowEX is at least 1 once order has run, so taking INT_MAX off can't overflow; order then
    // raises the negative result to 1.
    for (const auto& [button, less] : {std::pair{"Btn_Minus", 1}, {"Btn_MinusMax", INT_MAX}})
        b(button, [this, less] {
            sfx(Sfx::Click);
            order(NowEX - less);
        });
}

void Event_Stock::StockFirstSetting(int kind) {
    Kind = kind;
    _head->show(headPicture(brokerOf(kind)));
    talk->set(kind == FromLink ? T::S(560) + "\n" + T::S(561) : T::S(770));  // “Psst. I've got a hot tip.” “How...”
    text_selectitemprice->set(inMoney(PriceItem));
    order(1);
    orderScreen->show();
    chartScreen->hide();
    hub().PC_->showPage("quests/games/stocks");
    hub().PC_->Btn_Bot->hide();
}

// A wide window leaves it less height.
void Event_Stock::tick() { TesStock->setScale({1, TesStock->get<Box>().size().y / (2 * yLimit)}); }

// The bars of a run stay on the chart until now; left there, they would mix with those of the next
// run.
void Event_Stock::hidden() { TesStock->destroyChildren(); }

// With 3,000,000 money the game from the link allows half of it, 15 shares. With open bills of
// 1,200,000 the other allows 18, and at most 50 however rich the player is. Bills above the money
// clamp to 0, and the upper bound keeps the cast within an int.
int Event_Stock::mostShares() const {
    constexpr double clubsLimit = 5'000'000, mostThatFit = 1e9;
    const double money = saved().Goodsdata.Me_isMoney;
    const double limit =
        Kind == FromLink ? money / 2 : std::min(money - static_cast<double>(hub().Statu_->billsOpen()), clubsLimit);
    return static_cast<int>(std::clamp(limit / PriceItem, 0., mostThatFit));
}

// One share is the least, even where mostShares is 0.
void Event_Stock::order(int shares) {
    NowEX = std::max(shares, 1);
    text_EX->set(wholeNumber(NowEX));
    text_updownprice->set(inMoney(PriceItem * NowEX));
}

void Event_Stock::Btn_Plus() {
    if (NowEX >= mostShares()) return refuse(T::S(562));  // “That's more than you should risk.”
    sfx(Sfx::Click);
    order(NowEX + 1);
}

void Event_Stock::Btn_Max() {
    sfx(Sfx::Click);
    order(mostShares());
    refuse(T::S(562));  // “That's more than you should risk.”
}

void Event_Stock::Btn_ok() {
    sfx(Sfx::Click);
    orderScreen->hide();
    chartScreen->show();
    start(runChart());
}

Routine Event_Stock::runChart() {
    constexpr float spacing = 6;
    const std::vector<Candle> candles = drawChart();
    hub()._audio->BotUISetting2(Sfx::Working);
    // Runs when the routine ends and also when it is dropped halfway, so the working sound doesn't
    // go on. The audio object may be gone by then, hence the check.
    const OnExit quiet([audio = hub()._audio] {
        if (audio) audio->BotUISetting2(Sfx::Silence);
    });
    showPrice(PriceItem);
    for (int bar = 0; bar < maxBars; ++bar) {
        const auto [from, to] = candles[bar];
        const Ref<StockBar> drawn = templates().create("quests/games/stock-bar", *TesStock).get<StockBar>();
        drawn->object().show();
        // The bars are centred: 0 to 34, minus 17, times 6, puts them from -102 to 102.
        co_await drawn->AnimateStockBar({static_cast<float>(bar - maxBars / 2) * spacing, from}, to - from);
        showPrice(sharePrice(to));
        // The text changes after the 10th, 20th and 30th bar, from 563 up to 566.
        talk->set(T::S(563 + (bar + 1) / 10));
    }
    settle((sharePrice(candles.back().to) - PriceItem) * NowEX);
}

void Event_Stock::showPrice(std::int64_t price) {
    const double percent = 100. * static_cast<double>(price - PriceItem) / PriceItem;
    text_NowPirce->set(inMoney(price * NowEX));
    text_NowPirce2->set(format("{0}\n<color={1}>({2}{3:F1}%)</color>", inMoney(price),
                               percent < 0 ? "#2F7FB8" : "#FF0000", percent > 0 ? "+" : "", percent));
}

void Event_Stock::settle(std::int64_t profit) {
    constexpr int wideEyed = 27;
    // A profit of exactly 0 counts as lost.
    const bool won = profit > 0;
    EventResult::Outcome outcome{won, brokerOf(Kind), wideEyed,
                                 // “Profit: {0}” “Loss: {0}”
                                 format(T::W(won ? 1915 : 1916), inMoney(std::abs(profit))),
                                 T::S(won ? 567 : 568),  // “Told you! Coffee's on you.” “Well. It's only money....”
                                 [profit] { settleWithHugo(profit); }, true};
    // Here the money moves before the window opens, and the callback is replaced by one that only
    // calls GoFinishPay_Stock. In the other game the callback itself moves the money.
    if (Kind == WithTheBill) {
        settleWithClub(profit);
        outcome.sentence = T::S(won ? 771 : 772);  // “The club cheers! Someone throws a bun.” “The club pats your...”
        outcome.taken = [] { hub().Statu_->GoFinishPay_Stock(); };
    }
    hub().eventResult->Cor_EReultWindow(std::move(outcome));
}
