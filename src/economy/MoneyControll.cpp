#include "economy/MoneyControll.h"

#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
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
std::string counterText(double amount) { return inRedBelowZero(amount, MoneyControll::isMoneyControll(amount)); }
std::string countText(double amount) { return inRedBelowZero(amount, wholeNumber(amount)); }

constexpr double usualDelay = 1.5;  // until the flying icons arrive

struct Count {
    double from, to, delay;
    std::string (*written)(double);
    bool inRealTime = false;
    double (*held)() = nullptr;  // a counter ends at what is there by then
};

// It goes on whoever else writes into the text meanwhile, but for a later count.
Routine counting(Ref<Text> text, Count count) {
    co_await seconds(count.delay);
    if (!text) co_return;
    Tween running = countUp(*text, count.from, count.to, 1, count.written);
    if (count.inRealTime) running.inRealTime();
    if (co_await running && count.held) text->set(count.written(count.held()));
}

void begin(Text& text, Count count) { hub().MoneyCont->object().start(counting(text, count)); }

double money() { return goods().Me_isMoney; }
double gems() { return goods().Me_isGem; }
double stars() { return goods().Me_isStar; }

constexpr double uncountable = 0x1p63;

bool inWon() {
    const int lang = TextSetting::Langint;
    return lang == 0 || lang == 4 || lang == 5;
}

// The digits of a whole amount in groups, the lowest first
std::vector<std::string> groups(double amount, std::size_t length, std::size_t most) {
    std::string digits = format("{0:F0}", std::abs(amount));
    std::vector<std::string> found;
    while (!digits.empty()) {
        const bool last = found.size() + 1 == most || digits.size() <= length;
        const std::size_t start = last ? 0 : digits.size() - length;
        found.push_back(digits.substr(start));
        digits.resize(start);
    }
    return found;
}

std::string withoutZeros(const std::string& digits) {
    return digits.substr(std::min(digits.find_first_not_of('0'), digits.size()));
}

std::string dollars(double amount, std::string_view smallForm) {
    constexpr std::array units{"", "K", "M", "B", "T", "Q"};
    amount /= 1000;
    if (amount < 1000) return format(smallForm, amount);
    const auto parts = groups(std::trunc(amount), 3, units.size());
    std::string text;
    for (std::size_t i = parts.size(); i-- > 0;)
        if (const std::string digits = withoutZeros(parts[i]); !digits.empty())
            text += (text.empty() ? "$" : " ") + digits + units[i];
    return text;
}

std::string won(double amount) {
    constexpr int currency = 5;  // the word for it; those for 10^4, 10^8 and so on follow
    amount = std::nearbyint(amount);
    if (amount == 0) return "0" + T::W(currency);
    const auto parts = groups(amount, 4, 6);
    std::string text = amount < 0 ? "-" : "";
    for (std::size_t i = parts.size(); i-- > 0;)
        if (const std::string digits = withoutZeros(parts[i]); !digits.empty())
            text += digits + (i > 0 ? T::W(currency + static_cast<int>(i)) : "");
    return text + T::W(currency);
}

bool countable(double amount) { return amount <= uncountable; }

}  // namespace

std::string MoneyControll::isMoneyControll(double amount) {
    if (!countable(amount)) return T::W(363);
    return inWon() ? won(amount) : dollars(amount, "${0:0.##}");
}

std::string MoneyControll::isMoneyControll_f2(double amount) {
    return inWon() ? won(amount) : dollars(amount, "${0:0.###}");
}

std::string MoneyControll::isMoneyControll_ManWon(double amount) {
    constexpr double man = 10000;
    if (!inWon() || !countable(amount)) return isMoneyControll(amount);
    if (amount < man) return format("{0:F0}", std::trunc(amount)) + T::W(5);
    return won(std::floor(amount / man) * man);
}

void MoneyControll::created() {
    Binder b(*this, layer("hud"));
    b("TextisMoney", TextisMoney);
    b("TextisisGem", TextisisGem);
    b("TextisisStar", TextisisStar);
}

void MoneyControll::languageChanged() { TextisMoney->set(counterText(money())); }

void MoneyControll::MoneyTextControll() {
    TextisMoney->set(counterText(money()));
    TextisisGem->set(countText(gems()));
    TextisisStar->set(countText(stars()));
    MoneyNotice();
}

void MoneyControll::earn(std::int64_t amount) {
    change(goods()).Me_isMoney += static_cast<double>(amount);
    if (!CStringAni::NowTuto) goods().TotalGetMoney += amount;
}

void MoneyControll::GetMoney(std::int64_t amount) {
    earn(amount);
    countMoney(amount, usualDelay);
}

void MoneyControll::GetMoney2(std::int64_t amount) {
    earn(amount);
    MoneyTextControll();
}

void MoneyControll::UseMoney(std::int64_t amount) {
    change(goods()).Me_isMoney -= static_cast<double>(amount);
    goods().TotalUseMoney += amount;
    TextisMoney->set(counterText(money()));
    MoneyNotice();
}

void MoneyControll::spend(Price price) {
    if (price.currency == RewardKind::Money) return UseMoney(price.amount);
    change(goods()).*currencyOf(price.currency).held -= static_cast<int>(price.amount);
    MoneyTextControll();
}

void MoneyControll::GetGem(int amount) {
    change(goods()).Me_isGem += amount;
    countGems(amount);
}

void MoneyControll::UseGem(int amount) { GetGem(-amount); }
void MoneyControll::UseGem_NoAnim(int amount) { spend(Price::gems(amount)); }
void MoneyControll::UseStar_NoAnim(int amount) { spend(Price::stars(amount)); }

void MoneyControll::GetStar(int amount) {
    const int before = goods().Me_isStar;
    keep(Reward::stars(amount));
    GetStar2(goods().Me_isStar - before);
}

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

void MoneyControll::StartAnimateText(std::int64_t from, std::int64_t to, Text& text) {
    sfx(Sfx::Coins);
    begin(text, {static_cast<double>(from), static_cast<double>(to), usualDelay, countText, true});
}

void MoneyControll::StartAnimateText_GM(double from, double to, Text& text, double delay) {
    sfx(Sfx::Coins);
    begin(text, {from, to, delay, counterText});
}

void MoneyControll::MoneyNotice() {
    const bool tuition = hub().calendar->vacation();
    const bool waived = tuition && saved().GradeData.NoTuti;
    const int price = tuition ? UniFee().price : HouseFee().price;
    if (waived || goods().Me_isMoney > price) hub().guides->hide(Topic::Bills);
    else hub().guides->QuestSetting(tuition ? Advice::TuitionComes : Advice::RentComes);
}
