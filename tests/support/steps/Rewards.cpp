// give 6 0 50 3 37 10    rewards in one batch, each as its kind, uid and amount
// offer 16 -1 500 16     the purchase dialog: its kind, the uid, the price of a piece, and the currency's reward kind
// counter 4                     the service window of that kind
// chooser 19             the chooser of that kind
// cards                  shows those that wait
// card ending 3          the card of an ending, or of a memory
#include "Step.h"
#include "data/texts/T.h"
#include "economy/counters/CounterKind.h"
#include "economy/purchases/PurchaseDialog.h"
#include "endings/OTLWindow.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Cards.h"
#include "ui/dialogs/GetPanel.h"

namespace {

void giveBatch(Player&, const Words& words) {
    Rewards rewards;
    for (std::size_t i = 0; i < words.size(); i += 3)
        rewards.push_back({RewardKind{whole(words[i])}, whole(words.at(i + 1)), whole(words.at(i + 2))});
    give(rewards);
}

void offer(Player&, const Words& words) {
    hub().purchase->NomalPurchaseSetting({.kind = PurchaseKind{whole(words[0])},
                                          .name = T::W(209),
                                          .uid = whole(words[1]),
                                          .price = {RewardKind{whole(words[3])}, whole(words[2])}});
}

void showCard(Player&, const Words& words) {
    hub().OTL_->OTLFirstSetting(whole(words[1]),
                                words[0] == "ending" ? OTLWindow::Kind::Ending : OTLWindow::Kind::Memory);
}

const Step steps[]{
    {"give", 3, giveBatch},
    {"offer", 4, offer},
    {"counter", 1, [](Player&, const Words& words) { openCounter(CounterKind{whole(words[0])}); }},
    {"chooser", 1, [](Player&, const Words& words) { hub()._getpanel->GetPanelSetting(ChooserKind{whole(words[0])}); }},
    {"cards", 0, [](Player&, const Words&) { showCards(); }},
    {"card", 2, showCard},
};

}  // namespace
