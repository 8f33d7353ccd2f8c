/*
 * Sells memories for money: two particular cards for as long as the player lacks them, and a
 * random card and a random ending once a day each. Whenever the window asks for wares, the day is
 * checked first, so that yesterday's marks are gone before the rows are built from the save. A tap
 * on a row asks the player to buy, and the order refreshes the window afterwards.
 */
#include "data/save/DataManager.h"
#include "data/texts/Labels.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "economy/counters/Counters.h"
#include "economy/counters/SanginControll.h"
#include "economy/purchases/PurchaseDialog.h"
#include "endings/MemoryStand.h"
#include "engine/base/Format.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Cards.h"
#include "hub/floor/Day.h"
#include "npc/TownLooks.h"

namespace {

constexpr Price aCard = Price::money(100'000'000), anyCard = Price::money(1'000'000'000),
                anyEnding = Price::money(2'000'000'000);

void Sangin27_TimeCheck() {
    ClubData& club = saved().ClubData;
    // One time stamp serves both marks, so a new day clears them together.
    if (newDay(club.LastTime_Hasugu)) change(club).Today_eventBuy = club.Today_EndingBuy = false;
}

Ware memento(int uid, int emblem, std::string name, Price price) {
    Ware ware{.picture = emblemCell(emblem, ""), .name = std::move(name), .price = price};
    // The order is made from the ware, so picture, name and price must be in place by now. The buy
    // function holds a copy of it, as the ware itself is handed on.
    Order order = orderOf(PurchaseKind::Memory, uid, ware);
    order.after = [] { hub()._sangin->refresh(); };
    ware.buy = [order] { askToBuy(order); };
    return ware;
}

Ware surprise(int uid, int emblem, int word, Price price, bool bought, bool anyLeft) {
    Ware ware = memento(uid, emblem, T::W(word), price);
    ware.note = T::S(1171);  // “Each random pick is sold once a day.”
    ware.rests = bought;
    if (bought) ware.label = T::W(182);                    // “Done”
    // Having everything goes before having bought today: the row then still answers a tap with the
    // reason. If only today's pick is used up, the tap does nothing.
    if (!anyLeft) ware.buy = [] { refuse(T::S2(1201)); };  // “You have them all already!”
    else if (bought) ware.buy = nullptr;
    return ware;
}

Wares mementos() {
    const ClubData& today = saved().ClubData;
    Wares wares;
    // These two rows vanish once the card is earned, while the random ones below stay and merely
    // rest.
    for (auto [uid, card] : {std::pair{Memento::EmptyWallet, emptyWalletCard}, {Memento::LunchThief, lunchThiefCard}})
        if (!earned(card))
            wares.push_back(memento(uid, Emblem::Achievement, TextSetting::Txt_OTL_Lang2.at(card), aCard));
    wares.push_back(
        // “Random Event Card”
        surprise(Memento::AnyCard, Emblem::Surprise, 1213, anyCard, today.Today_eventBuy, HasAvailableOTL()));
    wares.push_back(
        // “Random Ending”
        surprise(Memento::AnyEnding, Emblem::Ending, 1214, anyEnding, today.Today_EndingBuy, HasAvailableEnding()));
    return wares;
}

}  // namespace

void addMemoryCounter(ControllCenter& hub) {
    hub._sangin->kinds.add(CounterKind::Memories, {.clerk = Counter::Keeper{Shopkeeper::Stranger},
                                                   .talk = [] { return T::S2(36); },  // “...memories... cheap......”
                                                   .wares =
                                                       [] {
                                                           Sangin27_TimeCheck();
                                                           return mementos();
                                                       }});
}
