/*
 * Lets the player trade tickets for copies of a costume of their choice. The chooser lists a
 * catalogue for the tab on show, and a pick goes to askHowMany, which builds an order and opens
 * the purchase dialog. The dialog then works through GetFinalPurchaseMax and giveCopies, which
 * learn all they need from the order itself.
 */
#include "data/tables/Collections.h"
#include "data/texts/T.h"
#include "economy/choosers/Choosers.h"
#include "economy/purchases/PurchaseDialog.h"
#include "economy/rewards/Currencies.h"
#include "engine/base/Format.h"
#include "hub/ControllCenter.h"
#include "ui/dialogs/GetPanel.h"

namespace {

constexpr PurchaseKind copiesForTickets{100};  // the order's group is the kind of costume

// What special tickets don't buy; super tickets do.
bool isKeptBack(CostumeKind kind, int uid) {
    // Both ends count, so 147 and 203 are kept back as well.
    const auto within = [uid](int first, int last) { return uid >= first && uid <= last; };
    if (kind == CostumeKind::Hair) return contains(NoGetHair, uid) || within(147, 203);
    if (kind == CostumeKind::Clothes) return contains(NoGetCos, uid) || within(142, 207);
    if (kind == CostumeKind::Accessory) return contains(NoGetAcc, uid) || within(86, 131);
    // Kinds without a list above, such as the pet accessories, keep back number 0 alone.
    return uid == 0;
}

Choices catalogue(CostumeKind kind, RewardKind ticket) {
    const int first = kind == CostumeKind::Accessory ? 1 : 0;  // their number 0 is to wear none
    Choices choices;
    for (int uid = first; uid < costumes(kind).count; ++uid)
        if (ticket == RewardKind::SuperCostumeTicket || !isKeptBack(kind, uid))
            choices.push_back({uid, costumeInCatalogue(kind, uid)});
    return choices;
}

const Costumes& piecesOf(const Order& order) { return costumes(CostumeKind{order.group}); }

int GetFinalPurchaseMax(const Order& order) {
    constexpr int PURCHASE_ONCE_MAX = 12;
    // The least of three limits: tickets held, ranks left to climb, and 12 at a time. With 20
    // tickets and a piece 5 ranks below the top, it is 5. One ticket pays for one copy.
    const int tickets = static_cast<int>(balance(order.price.currency));
    return std::min({tickets, Costumes::topRank - piecesOf(order).rank(order.uid), PURCHASE_ONCE_MAX});
}

bool giveCopies(const Order& order) {
    // Makes one entry for each copy: a quantity of 3 gives a list of three equal rewards.
    give(Rewards(order.quantity, {piecesOf(order).reward, order.uid}));
    return true;
}

void askHowMany(CostumeKind kind, int uid, RewardKind ticket) {
    const Costumes& pieces = costumes(kind);
    // Numbers start anew in each kind of costume, so uid means nothing without group, which
    // piecesOf turns back into the kind.
    const Order order{.kind = copiesForTickets,
                      .name = format("{0} {1}", T::W(pieces.word), uid),
                      .uid = uid,
                      .group = static_cast<int>(kind),
                      .price = Price::tickets(ticket),
                      .picture = costumeOnShow(kind, uid, pieces.rank(uid)),
                      .after = [] { hub()._getpanel->Btn_Exit(); }};
    if (refused(whyNotPay(order.price))) return;
    // The player can pay for at least one copy by now, so a maximum below 1 means that the piece
    // has reached the top rank.
    if (GetFinalPurchaseMax(order) < 1) return refuse(T::S(3));  // “That's the limit!”
    hub().purchase->NomalPurchaseSetting(order);
}

// The chooser stays open under the question.
GetPanel::Kind forTickets(RewardKind ticket, const std::vector<CostumeKind>& kinds) {
    // The functions keep their own copies of kinds and ticket, because they run long after the
    // list passed in is gone.
    GetPanel::Kind chooser{.title = currencyOf(ticket).word,
                           .list = [=](int tab) { return catalogue(kinds.at(tab), ticket); },
                           .ok =
                               [=](const Choices& picked) {
                                   askHowMany(kinds.at(hub()._getpanel->tab()), picked.front().id, ticket);
                                   return false;
                               }};
    // The tabs must follow the order of kinds, since list and ok use the tab's number as an index
    // into it. A single kind needs no tabs.
    if (kinds.size() > 1)
        for (CostumeKind kind : kinds) chooser.tabs.push_back(costumes(kind).tab);
    return chooser;
}

}  // namespace

void addTicketChoosers(GetPanel& chooser, PurchaseDialog& dialog) {
    const std::vector wardrobe{CostumeKind::Hair, CostumeKind::Clothes, CostumeKind::Accessory};
    chooser.kinds.add(ChooserKind::SpecialCostume, forTickets(RewardKind::SpecialCostumeTicket, wardrobe));
    chooser.kinds.add(ChooserKind::SuperCostume, forTickets(RewardKind::SuperCostumeTicket, wardrobe));
    chooser.kinds.add(ChooserKind::SpecialPetCostume,
                      forTickets(RewardKind::SpecialPetCostumeTicket, {CostumeKind::PetAccessory}));
    // One purchase kind serves all three choosers; the price and group in the order tell them
    // apart.
    dialog.kinds.add(copiesForTickets,
                     {.deed = giveCopies, .most = GetFinalPurchaseMax, .limit = PurchaseDialog::Limit::Passed});
}
