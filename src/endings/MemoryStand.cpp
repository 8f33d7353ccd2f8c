/*
 * Carries out the orders of kind Memory: two fixed cards, a random card or a random ending. A
 * random pick first lists what the player doesn't have yet and draws from that list, so nothing is
 * sold twice. What is sold goes into the save and is then unveiled in the card window; if nothing
 * is left, the order is refused and sell() returns false.
 */
#include "endings/MemoryStand.h"

#include "data/save/DataManager.h"
#include "data/tables/Ids.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "economy/purchases/PurchaseDialog.h"
#include "endings/EndingRules.h"
#include "endings/OTLWindow.h"
#include "engine/base/Random.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Cards.h"
#include "quests/Quests.h"

namespace {

std::vector<int> thoseOf(const TextSetting::Texts& all, bool (*available)(int)) {
    std::vector<int> left;
    for (int number = 0; number < std::ssize(all); ++number)
        if (available(number)) left.push_back(number);
    return left;
}

std::optional<int> anyOf(const std::vector<int>& left) {
    return left.empty() ? std::nullopt : std::optional(dice().oneOf(left));
}

std::vector<int> GetAvailableOTL() {
    // The empty wallet card has an order of its own and stays out of the draw. The lunch thief
    // card has one too, but can also be drawn here.
    return thoseOf(TextSetting::Txt_OTL_Lang, [](int card) { return card != emptyWalletCard && !earned(card); });
}

std::vector<int> GetAvailableEnding() {
    return thoseOf(TextSetting::Txt_Ending_Name, [](int ending) { return !reachedEnding(ending); });
}

bool sellCard(std::optional<int> card) {
    // Takes the empty result of anyOf() as well, so that an exhausted draw ends in the same
    // refusal as a card already earned.
    if (!card || earned(*card)) return false;
    award(*card);
    showCards();
    return true;
}

bool sellAnyCard() {
    if (!sellCard(anyOf(GetAvailableOTL()))) return false;
    change(saved().ClubData).Today_eventBuy = true;
    return true;
}

bool sellEnding() {
    const auto ending = anyOf(GetAvailableEnding());
    if (!ending) return false;
    change(saved().ClubData).Today_EndingBuy = true;
    change(saved().Albumdata).Ending.push_back(*ending);
    // The gems are booked here, at the sale. When the window of a BoughtEnding closes, it just
    // counts them up on the display.
    keep(Reward::gems(OTLWindow::endingGems));
    hub().quests->countEnding();
    hub().OTL_->OTLFirstSetting(*ending, OTLWindow::Kind::BoughtEnding);
    return true;
}

bool sell(const Order& order) {
    const bool sold = order.uid == Memento::AnyEnding ? sellEnding()
                      : order.uid == Memento::AnyCard
                          ? sellAnyCard()
                          : sellCard(order.uid == Memento::LunchThief ? lunchThiefCard : emptyWalletCard);
    if (!sold) refuse(T::S(727));  // “Nothing here right now.”
    return sold;
}

}  // namespace

bool HasAvailableOTL() { return !GetAvailableOTL().empty(); }
bool HasAvailableEnding() { return !GetAvailableEnding().empty(); }

void addMemoryStand(PurchaseDialog& dialog) { dialog.kinds.add(PurchaseKind::Memory, {sell}); }
