/*
 * Sets up the farm's counter: a shop tab for plots and seeds, and two tabs whose pages are made of
 * FarmCards. The shop's wares are built by farmWares from the save and the bag. Buying one checks
 * the price, asks for confirmation and carries a follow-up that refreshes the counter. The
 * choosers that the cards open by kind are registered here as well.
 */
#include "farm/counter/FarmCounter.h"

#include "data/save/DataManager.h"
#include "data/tables/ItemLists.h"
#include "data/texts/T.h"
#include "economy/counters/SanginControll.h"
#include "economy/purchases/PurchaseDialog.h"
#include "engine/base/Format.h"
#include "engine/scene/Templates.h"
#include "farm/Crops.h"
#include "farm/counter/AnimalSetting.h"
#include "farm/counter/ChickHome.h"
#include "farm/counter/FarmHelpers.h"
#include "farm/counter/FarmSlot.h"
#include "farm/counter/FishBuffSetting_river.h"
#include "farm/place/FieldLesson.h"
#include "farm/place/Tutorial1.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Bag.h"
#include "hub/floor/Sounds.h"
#include "hub/hud/Popups.h"
#include "npc/TownLooks.h"
#include "phone/PhoneControll.h"

namespace {

// One single id and the range 93 to 109, which holds 17, make up the 18 of the template argument.
constexpr auto seedsOnSale = ids<18>({139, {93, 109}});

// The order is made from the ware as it is passed in, so its price must be final before this call.
// The buy callback keeps its own copy of the order and does not depend on the ware afterwards.
Ware onSale(PurchaseKind kind, int uid, Ware ware, void (*after)()) {
    Order order = orderOf(kind, uid, ware);
    order.after = after;
    ware.buy = [order] {
        // The question is put only when nothing speaks against paying the price.
        if (!refused(whyNotPay(order.price))) askToBuy(order);
    };
    return ware;
}

void showNewPlot() {
    hub()._sangin->refresh();
    Tutorial1* farm = Tutorial1::here();
    // The counter is refreshed in either case, but the plots and the lesson exist only while the
    // farm is there.
    if (!farm) return;
    farm->FarmObjSetting();
    farm->lesson->plotBought();
}

// They can be planted at once.
void showNewSeeds() {
    hub()._sangin->refresh();
    if (!hub().PC_->object().shown()) hub().popups->Trs_TalkNotice_chick_Setting();
}

// At the limit the deed stays on the list, but shows a dash and answers a tap with a refusal. With
// a limit of 9, owning 8 still sells one and owning 9 does not.
Ware deed() {
    const int owned = saved().Characterdata.FarmEx;
    Ware ware = itemWare(Item::PlotDeed);
    ware.price = plotPrice();
    ware.count = format("{0} / {1}", owned, mostPlots);
    if (owned < mostPlots) return onSale(PurchaseKind::Plot, Item::PlotDeed, ware, showNewPlot);
    ware.label = "-";
    ware.rests = true;
    ware.buy = [] { refuse(T::S(3)); };  // “That's the limit!”
    return ware;
}

Wares farmWares() {
    Wares wares{deed()};
    for (int seed : seedsOnSale) {
        Ware ware = itemWare(seed);
        // Only the currency is replaced; the amount that itemWare set stays.
        ware.price->currency = RewardKind::Stars;
        if (itemCount(seed) > 0) ware.picture = itemCell(seed);
        wares.push_back(onSale(PurchaseKind::Seeds, seed, ware, showNewSeeds));
    }
    return wares;
}

// This does the purchase itself. Showing the new plot is left to showNewPlot, which the order
// carries as its follow-up.
bool buyPlot(const Order&) {
    addPlot();
    sfx(Sfx::Coins);
    return true;
}

// The talk is passed as a function, so its text is looked up when it is called and not when the
// counter is registered.
Counter uncleBo(std::function<std::string()> talk) {
    using enum CounterKind;
    return {.title = 598,
            .clerk = Counter::Keeper{Shopkeeper::Farm},
            .talk = std::move(talk),
            .tabs = {{FarmShop, 598}, {CounterKind::ChickHome, 349}, {CounterKind::FarmHelpers, 599}},
            .currency = RewardKind::Stars};
}

Counter withCards(Counter counter, std::string page) {
    counter.page = std::move(page);
    counter.fill = [](Object& cards) {
        // Each child of the page must carry a FarmCard, since every one is asked for it.
        for (const auto& card : cards.children()) card->get<FarmCard>().fill();
    };
    return counter;
}

}  // namespace

void addFarmCounter(ControllCenter& hub) {
    templates().component<FarmSlot, ChickHome, AnimalSetting, FarmHelpers, FishBuffSetting_river>();

    const auto welcome = [] { return T::S(1008); };  // “Fresh air, fresh soil! On the farm, stand on your plot and...”
    Counter shop = uncleBo(welcome);
    shop.wares = farmWares;
    hub._sangin->kinds.add(CounterKind::FarmShop, shop);
    hub._sangin->kinds.add(CounterKind::ChickHome, withCards(uncleBo(welcome), "farm/animals"));
    // “The more of them you own, the harder they work!”
    hub._sangin->kinds.add(CounterKind::FarmHelpers, withCards(uncleBo([] { return T::S2(25); }), "farm/helpers"));

    hub.purchase->kinds.add(PurchaseKind::Plot, {buyPlot});
    // These three kinds are the ones that the cards' choose() methods pass to GetPanelSetting, so
    // a new slot card with a chooser needs its entry here too.
    hub._getpanel->kinds.add(ChooserKind::FarmAnimal, AnimalSetting::chooser());
    hub._getpanel->kinds.add(ChooserKind::FarmHelper, FarmHelpers::chooser());
    hub._getpanel->kinds.add(ChooserKind::PondFish, FishBuffSetting_river::chooser());
}
