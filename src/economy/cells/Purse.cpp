/*
 * Shows the balance of one currency. tick compares it with the balance last counted and rewrites
 * sign and text only when they differ, so nobody has to report a change.
 */
#include "economy/cells/Purse.h"

#include "economy/rewards/Currencies.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"

void Purse::configure(const Element& element) {
    const std::string holds = element.text("its-holds", "money");
    // Any other word must start with a number, such as 12; std::stoi throws otherwise.
    currency = holds == "money"   ? RewardKind::Money
               : holds == "gems"  ? RewardKind::Gems
               : holds == "stars" ? RewardKind::Stars
                                  : RewardKind{std::stoi(holds)};
}

void Purse::bind(Binder& b) {
    b("Sign", sign);
    b("Amount", amount);
}

void Purse::hold(RewardKind other) {
    currency = other;
    count();
}

void Purse::tick() {
    if (balance(currency) != counted) count();
}

void Purse::count() {
    counted = balance(currency);
    showSign(*sign, currency);
    amount->set(priceText({currency, static_cast<std::int64_t>(counted)}));
}
