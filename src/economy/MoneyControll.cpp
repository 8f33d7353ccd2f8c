/*
 * Changes the player's money, gems and stars and shows them on three counters. The balance in the
 * save changes first; the counter then either jumps to it or runs to it in a routine of its own. A
 * count on these counters ends by reading the balance again, so changes made meanwhile are not
 * overwritten. After a change of money, MoneyNotice weighs the balance against the coming bill.
 */
#include "economy/MoneyControll.h"

#include "data/save/DataManager.h"
#include "data/texts/MoneyText.h"
#include "economy/rewards/Currencies.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Tween.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Text.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Counting.h"
#include "hub/floor/Sounds.h"
#include "life/Calendar.h"
#include "life/Fees.h"
#include "quests/GuideBubbles.h"
#include "ui/scenes/CStringAni.h"

namespace {

GoodsData& goods() { return saved().Goodsdata; }

std::string inRedBelowZero(double amount, const std::string& text) {
    return amount < 0 ? "<color=#FF0000>" + text + "</color>" : text;
}
std::string counterText(double amount) { return inRedBelowZero(amount, isMoneyControll(amount)); }
std::string countText(double amount) { return inRedBelowZero(amount, wholeNumber(amount)); }

struct Count {
    double from, to, delay;
    std::string (*written)(double);
    bool inRealTime = false;
    double (*held)() = nullptr;  // a counter ends at what is there by then
};

// It goes on whoever else writes into the text meanwhile, but for a later count.
Routine counting(Ref<Text> text, Count count) {
    co_await seconds(count.delay);
    // The text may be gone after the delay, since the routine runs on the object of MoneyCont and
    // not on the text.
    if (!text) co_return;
    Tween running = countUp(*text, count.from, count.to, 1, count.written);
    if (count.inRealTime) running.inRealTime();
    // Counting from 1000 to 1500 while 200 is spent ends at 1300; a count that was cut off writes
    // nothing more.
    if (co_await running && count.held) text->set(count.written(count.held()));
}

void begin(Text& text, Count count) { hub().MoneyCont->object().start(counting(text, count)); }

double money() { return goods().Me_isMoney; }
double gems() { return goods().Me_isGem; }
double stars() { return goods().Me_isStar; }

}  // namespace

void MoneyControll::created() {
    Binder b(*this, layer("hud"));
    b("TextisMoney", TextisMoney);
    b("TextisisGem", TextisisGem);
    b("TextisisStar", TextisisStar);
}

void MoneyControll::showCounters() {
    TextisMoney->set(counterText(money()));
    TextisisGem->set(countText(gems()));
    TextisisStar->set(countText(stars()));
}

void MoneyControll::MoneyTextControll() {
    showCounters();
    MoneyNotice();
}

void MoneyControll::earn(std::int64_t amount) {
    change(goods()).Me_isMoney += static_cast<double>(amount);
    // While NowTuto is set, money reaches the balance but not TotalGetMoney.
    if (!CStringAni::NowTuto) goods().TotalGetMoney += amount;
}

void MoneyControll::GetMoney(std::int64_t amount) {
    earn(amount);
    countMoney(amount);
}

void MoneyControll::GetMoney2(std::int64_t amount) {
    earn(amount);
    MoneyTextControll();
}

void MoneyControll::UseMoney(std::int64_t amount) {
    // Nothing here stops at zero; the counter turns red below it.
    change(goods()).Me_isMoney -= static_cast<double>(amount);
    goods().TotalUseMoney += amount;
    TextisMoney->set(counterText(money()));
    MoneyNotice();
}

void MoneyControll::spend(Price price) {
    // Money goes its own way, because UseMoney also keeps a total; other currencies are found
    // through a pointer to their field.
    if (price.currency == RewardKind::Money) return UseMoney(price.amount);
    change(goods()).*currencyOf(price.currency).held -= static_cast<int>(price.amount);
    MoneyTextControll();
}

void MoneyControll::GetGem(int amount) {
    // keep decides what is really added, so the count shows the difference and not the amount
    // asked for.
    const int before = goods().Me_isGem;
    keep(Reward::gems(amount));
    countGems(goods().Me_isGem - before);
}

void MoneyControll::UseGem(int amount) {
    change(goods()).Me_isGem -= amount;
    // With 30 gems and 10 used, the count runs from 20 - (-10) = 30 down to 20.
    countGems(-amount);
}

void MoneyControll::GetStar(int amount) {
    const int before = goods().Me_isStar;
    keep(Reward::stars(amount));
    GetStar2(goods().Me_isStar - before);
}

// Only shows: the money must already be in the balance, as the start is reckoned back from it.
void MoneyControll::countMoney(std::int64_t amount, double delay) {
    sfx(Sfx::Coins);
    begin(*TextisMoney, {money() - static_cast<double>(amount), money(), delay, counterText, false, money});
    MoneyNotice();
}

void MoneyControll::countGems(std::int64_t amount) {
    sfx(Sfx::Coins);
    begin(*TextisisGem, {gems() - static_cast<double>(amount), gems(), usualDelay, countText, true, gems});
}

void MoneyControll::GetStar2(std::int64_t amount) {
    begin(*TextisisStar, {stars() - static_cast<double>(amount), stars(), usualDelay, countText, false, stars});
}

void MoneyControll::StartAnimateText_GM(double from, double to, Text& text, double delay) {
    sfx(Sfx::Coins);
    // With no held value the text ends at the given goal, whatever the balance is.
    begin(text, {from, to, delay, counterText});
}

void MoneyControll::MoneyNotice() {
    const bool tuition = hub().calendar->vacation();
    // The waiver covers tuition only; rent is weighed even when NoTuti is set.
    const bool waived = tuition && saved().GradeData.NoTuti;
    const int price = tuition ? UniFee().price : HouseFee().price;
    // A balance equal to the bill still brings the advice: 300 against 300 shows it, 301 hides it.
    if (waived || goods().Me_isMoney > price) hub().guides->hide(Topic::Bills);
    else hub().guides->QuestSetting(tuition ? Advice::TuitionComes : Advice::RentComes);
}
