/*
 * Hands out rewards and takes payments. give() is credit() and showRewards() in one, which scenes
 * may also call apart. pay() asks whyNotPay(), and that reads balance(), before anything is taken.
 */
#include "hub/floor/Rewards.h"

#include "data/save/DataManager.h"
#include "data/texts/MoneyText.h"
#include "data/texts/T.h"
#include "economy/MoneyControll.h"
#include "economy/rewards/Currencies.h"
#include "economy/rewards/ItemGet.h"
#include "engine/base/Format.h"
#include "hub/ControllCenter.h"

void give(Rewards rewards) {
    credit(std::move(rewards));
    showRewards();
}

void credit(Rewards rewards) { hub().IG_->ItemCal(rewards); }
void showRewards() { hub().IG_->show(); }
void keep(Reward reward) { grant(reward); }

Routine rewardsSeen() {
    // A window that has not opened yet counts as closed, so this belongs after showRewards().
    co_await until([] { return !hub().IG_->object().shown(); });
}

double balance(RewardKind currency) {
    const GoodsData& goods = saved().Goodsdata;
    // Money has a field of its own; the others are found through currencyOf().
    return currency == RewardKind::Money ? goods.Me_isMoney : goods.*currencyOf(currency).held;
}

Refusal whyNotPay(Price price) {
    // Having exactly the price is enough.
    if (balance(price.currency) >= static_cast<double>(price.amount)) return {};
    return fill(T::S(217), {{"name", T::W(currencyOf(price.currency).word)}});  // “{name}? Not enough yet!”
}

bool pay(Price price) {
    if (refused(whyNotPay(price))) return false;
    if (price.currency == RewardKind::Gems) hub().MoneyCont->UseGem(static_cast<int>(price.amount));
    else hub().MoneyCont->spend(price);
    return true;
}

std::string moneyText(double amount) { return isMoneyControll(amount); }

std::string priceText(Price price) {
    if (price.currency == RewardKind::Money) return moneyText(static_cast<double>(price.amount));
    return format("{0:n0}", price.amount);
}
