// What the visitors at the gate sell, buy and ask for
#include "data/save/DataManager.h"
#include "data/tables/ItemLists.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "economy/counters/Counters.h"
#include "economy/counters/PotionStock.h"
#include "economy/counters/SanginControll.h"
#include "engine/base/Format.h"
#include "engine/base/Random.h"
#include "farm/counter/AnimalSetting.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Bag.h"
#include "npc/TownLooks.h"
#include "ui/dialogs/GetPanel.h"
#include "ui/dialogs/NoticeDialog.h"
#include "world/places/GateVisitors.h"

namespace {

using Keeper = Counter::Keeper;

// The visitor is told to leave first, because Btn_Exit ends by letting the life at home go on.
void goodbye(Visitor visitor) {
    hub().visitors->leave(visitor);
    hub()._sangin->Btn_Exit();
}

// The travelling merchant

PotionStock& stock() { return hub().visitors->figure(Visitor::Merchant)->get<PotionStock>(); }

// A sold potion keeps its row, marked as sold out, so the rows go on matching the offers by index.
Ware potionWare(int index) {
    const PotionOffer& offer = PotionStock::offers().at(index);
    Ware ware = itemWare(offer.ItemUID);
    ware.price = PotionStock::price(offer);
    ware.reduced = PotionStock::halvesPrices() && !offer.Bool_Soldout;
    if (offer.Bool_Soldout) ware.label = T::W(354);  // “Sold out!”
    else
        ware.buy = [index, price = PotionStock::price(offer), name = ware.name] {
            if (refused(whyNotPay(price))) return;
            // The question carries no potion of its own. The index has to be noted before it is
            // asked, since sellPotion looks there once the player agrees.
            stock().NowSelectIndex = index;
            notice(Notice::BuyFromMerchant, name + "\n\n" + T::S(5));  // “Buy this?”
        };
    return ware;
}

Wares potions() {
    Wares wares;
    for (int index = 0; index < std::ssize(PotionStock::offers()); ++index) wares.push_back(potionWare(index));
    return wares;
}

void sellPotion() {
    stock().sellSelected();
    hub()._sangin->refresh();
}

// Runs when the window has closed, so he stays until the player is done looking. That is also why
// it doesn't call goodbye, which would close the window again.
void Saingin_finish() {
    if (!PotionStock::soldOut()) return;
    bubble(Bubble::AtHome, Icon::Wave, T::S(492));  // “All sold out! See you on the road!”
    hub().visitors->leave(Visitor::Merchant);
}

// The stranger, whose blasters get dearer with each one

Price weaponPrice() {
    constexpr std::int64_t dearer = 300'000;
    // The count of blasters bought so far sets the price: after two it is the base price plus
    // 600,000.
    return Price::money(TextSetting::Txt_Item_price.at(Item::Blaster) + dearer * saved().Questdata.PlazmaGunEx);
}

void Btn_WeaponBuy() {
    if (!pay(weaponPrice())) return;
    // Counted after the payment, so this one goes at the old price, and before the refresh, so the
    // row already names the next price.
    ++change(saved().Questdata).PlazmaGunEx;
    give({Reward::item(Item::Blaster)});
    hub()._sangin->refresh();
}

Wares weapons() {
    Ware blaster = itemWare(Item::Blaster);
    blaster.count = format("{0} ★1", T::W(417));  // “Attack”
    blaster.price = weaponPrice();
    blaster.buy = Btn_WeaponBuy;
    return {blaster};
}

// The ghost and the snowman

Choices carriedFoods(int) {
    Choices foods;
    for (int food : saved().Characterdata.FoodInfo) foods.push_back({food, foodCell(food)});
    return foods;
}

bool feedGhost(const Choices& picked) {
    // Nothing is given unless the food could really be taken. On false the ghost stays, and so
    // does the window.
    if (!takeFood(picked.front().id)) return false;
    give({dice().oneOf({Reward::hair(197), Reward::clothes(196), Reward::accessory(111),
                        Reward::tickets(RewardKind::CostumeTicket)})});
    bubble(Bubble::AtHome, Icon::Wave, T::S(491));  // “Delicious... farewellll...”
    goodbye(Visitor::Ghost);
    return true;
}

// It melts on the spot, and a moment later the player finds what is left of it.
void warmSnowman() {
    Rewards left{
        dice().oneOf({Reward::petCostume(22), Reward::tickets(RewardKind::PetCostumeTicket), Reward::petCostume(1)})};
    if (dice().chance(0.5f)) left.push_back(Reward::item(Item::Snowball));
    // The rewards are booked at once; only showing them waits for the timer below.
    credit(left);
    for (int thanks : {500, 501}) bubble(Bubble::AtHome, Icon::Winter, T::S(thanks));
    hub().visitors->sendAway(Visitor::Snowman);
    hub()._sangin->Btn_Exit();
    // The timer hangs on the object of the visitors as a whole, since the snowman himself has just
    // been sent away.
    hub().visitors->object().after(1, showRewards);
}

bool giveToSnowman(const Choices& picked) {
    const int gift = picked.front().id;
    // The gift is used up whether or not it is the right one. Anything but the warm heart sends
    // the snowman off without a reward for the player.
    if (!takeItem(gift)) return false;
    if (gift == Item::WarmHeart) {
        warmSnowman();
    } else {
        bubble(Bubble::AtHome, Icon::Winter, T::S(502));  // “(...not that.)”
        goodbye(Visitor::Snowman);
    }
    return true;
}

// The livestock dealer sells one herd, and moves on.

constexpr int herd = 48;
constexpr Price herdPrice = Price::stars(500);

Choices livestock(int) {
    Choices animals;
    // Each cell shows the size of the herd, as the player gets all 48 animals for one price.
    for (int uid : LivestackList) animals.push_back({uid, itemCell(uid, herd)});
    return animals;
}

GetPanel::Line priceOfHerd(const Choices& picked) {
    return picked.empty() ? GetPanel::Line{} : GetPanel::Line{priceText(herdPrice), Icon::Star};
}

bool buyHerd(const Choices& picked) {
    const int animal = picked.front().id;
    // Money comes last: with no room on the farm, the player is refused before any stars are
    // spent. Every failure returns false, and the dealer stays.
    if (refused(whyNotPay(herdPrice)) || refused(whyNoRoomFor(animal)) || !pay(herdPrice)) return false;
    give({Reward::item(animal, herd)});
    goodbye(Visitor::Seller);
    return true;
}

// Those with one button, which leads to the chooser

struct Errand {
    int keeper;
    std::function<std::string()> talk;
    int word;  // on the button
    ChooserKind chooser;
};

// Builds a counter whose single button opens a chooser. The errand is copied into the functions,
// because they are called long after it is gone.
Counter counterOf(Errand errand) {
    // Asks the chooser's own list, so the button rests exactly when the first tab would be empty.
    // The chooser must be registered by the time the window opens; those for fish and produce come
    // from addBagChoosers.
    const auto nothingToOffer = [=] { return hub()._getpanel->kinds.find(errand.chooser)->list(0).empty(); };
    return {.clerk = Keeper{errand.keeper},
            .talk = errand.talk,
            .button = [=] { return Counter::MainButton{T::W(errand.word), nothingToOffer()}; },
            .select =
                [=] {
                    // A resting button still passes on the tap, so the check is made again here to
                    // tell the player why nothing opens.
                    if (nothingToOffer()) return refuse(T::S(499));  // “You have nothing for that.”
                    sfx(Sfx::Click);
                    hub()._getpanel->GetPanelSetting(errand.chooser);
                },
            .atGate = true};
}

std::string stressed(const std::string& words) { return "<color=#FF429E>" + words + "</color>"; }

Errand buyer(int keeper, int goods, int word, ChooserKind chooser) {
    // The words are put together each time the window asks for them, so they name the current
    // price. Fish and produce share it: both buyers read FishPrice.
    const auto offer = [goods] {
        return format(T::S2(75), T::W(goods)) + "\n" +  // “I'm buying {0}!”
                                                        // “{price} a piece, cash in hand.”
               fill(T::S2(76), {{"price", stressed(moneyText(saved().Characterdata.FishPrice))}});
    };
    return {keeper, offer, word, chooser};
}

std::string dealersTerms() {
    // “Moo! I mean, hello! Any room on your farm?” “Note” “Farm animals bring one present a week and move on when...”
    return format("{0}\n\n[{1}]\n{2}\n\n{3}", T::S2(77), T::W(114), T::S(1188), stressed(T::S(1189)));
}

}  // namespace

// Registers each visitor's counter along with the choosers and the notice it leads to. The order
// within doesn't matter, since a counter looks up its chooser only when it is on show.
void addGateCounters(ControllCenter& hub) {
    auto& kinds = hub._sangin->kinds;
    kinds.add(CounterKind::Merchant, {.clerk = Keeper{Shopkeeper::Merchant},
                                      .talk = [] { return T::S(487); },  // “Psst! Fresh potions, straight from the...”
                                      .wares = potions,
                                      .left = Saingin_finish,
                                      .atGate = true});
    kinds.add(CounterKind::Stranger,
              {.clerk = Keeper{Shopkeeper::Stranger},
               .talk = [] { return "#@무Qw8!기sk$^ !\n%zZㅎad3판ㅁ*&Dgr_+\u200Bdjh29매#kdL !!"; },
               .wares = weapons,
               .atGate = true});
    kinds.add(CounterKind::Ghost,
              // “Boo... sorry. Do you have anything to eat?”
              counterOf({Shopkeeper::Ghost, [] { return T::S(490); }, 1914, ChooserKind::FoodForGhost}));
    kinds.add(CounterKind::Snowman,
              // “...cold... something is missing...”
              counterOf({Shopkeeper::Snowman, [] { return T::S(498); }, 1223, ChooserKind::GiftForSnowman}));
    kinds.add(CounterKind::FishBuyer, counterOf(buyer(Shopkeeper::FishBuyer, 1227,           // “fish”
                                                      1224, ChooserKind::SellFish)));        // “Choose Fish”
    kinds.add(CounterKind::ProduceBuyer, counterOf(buyer(Shopkeeper::ProduceBuyer, 1228,     // “produce”
                                                         1225, ChooserKind::SellProduce)));  // “Choose Produce”
    kinds.add(CounterKind::LivestockDealer,
              counterOf({Shopkeeper::LivestockDealer, dealersTerms, 1226, ChooserKind::BuyLivestock}));

    auto& choosers = hub._getpanel->kinds;
    choosers.add(ChooserKind::FoodForGhost, {.title = 28, .list = carriedFoods, .ok = feedGhost});
    // Offers every ingredient and not just the right one, so giveToSnowman has to deal with wrong
    // gifts.
    choosers.add(ChooserKind::GiftForSnowman,
                 {.title = 29, .list = [](int) { return itemChoices(Ingredient_num); }, .ok = giveToSnowman});
    choosers.add(ChooserKind::BuyLivestock,
                 {.title = 670, .list = livestock, .ok = buyHerd, .mayPick = describeAnimal, .line = priceOfHerd});

    // The other half of the purchase begun in potionWare: runs when the player agrees to buy.
    hub.notice->codes.add(Notice::BuyFromMerchant, {.ok = sellPotion});
}
