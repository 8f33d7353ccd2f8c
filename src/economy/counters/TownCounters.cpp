#include "data/save/DataManager.h"
#include "data/tables/ItemLists.h"
#include "data/texts/Labels.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "economy/counters/Counters.h"
#include "economy/counters/CreatureOdds.h"
#include "economy/counters/SanginControll.h"
#include "economy/counters/WeeklyLimits.h"
#include "economy/purchases/PurchaseDialog.h"
#include "engine/base/Format.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Bag.h"
#include "hub/floor/Sounds.h"
#include "npc/TownLooks.h"
#include "world/travel/Travel.h"

namespace {

// What a counter sells, and on which terms
struct Shelf {
    PurchaseKind purchase;
    std::vector<int> goods;
    int (*left)() = nullptr;  // of this week's ten

    bool holdsFood() const { return purchase == PurchaseKind::Takeaway || purchase == PurchaseKind::CanteenMeal; }
};

constexpr Price anyMeal = Price::money(10'000);
constexpr int firstTraining = 10;  // seconds

Refusal whyNotBuy(const Shelf& shelf, const Order& order) {
    if (const Refusal lacking = whyNotPay(order.price)) return lacking;
    // “That's all you can buy this week!” “New stock after a good night's sleep”
    if (shelf.left && shelf.left() < 1) return T::S(638) + "\n" + inBrackets(T::S(637));
    if (order.kind == PurchaseKind::Takeaway) return whyNoRoomForFood();
    return order.kind == PurchaseKind::Ring ? whyNoRoomFor(order.uid) : std::nullopt;
}

// “This week”
std::string boughtThisWeek(int left) { return format("{0} ({1}/{2})", T::W(525), soldInAWeek - left, soldInAWeek); }

Ware wareOf(const Shelf& shelf, int uid) {
    Ware ware = shelf.holdsFood() ? foodWare(uid, anyMeal) : itemWare(uid);
    if (shelf.purchase == PurchaseKind::CanteenMeal) ware.note = T::W(565);  // “Served on the spot”
    if (shelf.left) ware.count = boughtThisWeek(shelf.left());
    ware.rests = shelf.left && shelf.left() < 1;

    Order order = orderOf(shelf.purchase, uid, ware);
    if (shelf.purchase == PurchaseKind::Training) order.quantity = firstTraining;
    order.after = [] { hub()._sangin->refresh(); };
    ware.buy = [shelf, order] {
        if (!refused(whyNotBuy(shelf, order))) askToBuy(order);
    };
    return ware;
}

auto sells(Shelf shelf) {
    return [shelf] {
        Wares wares;
        for (int uid : shelf.goods) wares.push_back(wareOf(shelf, uid));
        return wares;
    };
}

auto says(int sentence) {
    return [=] { return T::S(sentence); };
}

auto says(int first, int second) {
    return [=] { return T::S(first) + "\n\n" + T::S(second); };
}

// Dandelburger shouts its name, the café hardly gets it out.
auto welcomes(int shop, const char* greeting) {
    // “What can I get you?”
    return [=] { return fill(T::byKey(greeting), {{"name", T::W(shop)}}) + "\n\n" + T::S(857); };
}

void Btn_Mystery(int cave) {
    // “You need a Toy Blaster for this!” “A stranger sells one at your gate in March and September.”
    if (std::ranges::none_of(Attack_num, itemCount)) return refuse(T::S(853) + "\n" + T::S(854));
    hub().travel->Btn_Go30004Road_dungeon(cave);
    hub()._sangin->Btn_Exit();
}

Wares caves() {
    constexpr int mushling = 84, snowman = 3, zombie = 2;              // among the creatures' pictures
    const std::pair<int, std::string> owners[]{{mushling, T::W(524)},  // “Mushling”
                                               {Item::SpaceJelly, TextSetting::Txt_Item_Lang.at(Item::SpaceJelly)},
                                               {snowman, shopkeeperName(Shopkeeper::Snowman)},
                                               {zombie, shopkeeperName(Shopkeeper::Zombie)}};
    Wares doors;
    for (int cave = 0; const auto& [picture, name] : owners)
        doors.push_back({.picture = {{{"Animations/Creature", picture}}},
                         .name = labelled(T::W(523), "\n" + name),  // “Foe”
                         .label = T::W(304),                        // “Select”
                         .buy = [cave = cave++] { Btn_Mystery(cave); }});
    return doors;
}

// The two claw machines of the arcade
Counter boxes(PurchaseKind purchase, int box, const char* machine) {
    const auto anyLeft = [] { return boxesLeft() > 0; };
    return {.title = 1204,
            .clerk = Counter::Thing{machine},
            .talk = says(641),  // “Something in this box is wiggling. Open it?”
            .wares = sells({purchase, {box}, boxesLeft}),
            .tabs = {{CounterKind::CreatureBox, 1200, anyLeft}, {CounterKind::DeluxeCreatureBox, 1201, anyLeft}},
            .button = [] { return Counter::MainButton{T::W(177)}; },  // “Odds”
            .select =
                [box] {
                    sfx(Sfx::Click);
                    inform(boxOdds(box));
                }};
}

}  // namespace

void addTownCounters(ControllCenter& hub) {
    using enum CounterKind;
    using Keeper = Counter::Keeper;
    using Thing = Counter::Thing;
    auto& kinds = hub._sangin->kinds;
    kinds.add(CornerShop,
              {442, Keeper{Shopkeeper::CornerShop},
               says(616,   // “Hello hello! The corner shop never sleeps.”
                    857),  // “What can I get you?”
               sells({PurchaseKind::CornerShop, {Item::PetTreat, Item::Egg, Item::Honey}, leftAtCornerShop})});
    kinds.add(Lottery, {441, Keeper{Shopkeeper::Lottery}, says(640),  // “Scratch, scratch... today might be your day!”
                        sells({PurchaseKind::Lottery, {Item::ScratchCard}, scratchCardsLeft})});
    kinds.add(CreatureBox, boxes(PurchaseKind::CreatureBox, Item::CreatureBox, "shop/claw-machine: cloth berry cream"));
    kinds.add(DeluxeCreatureBox, boxes(PurchaseKind::DeluxeCreatureBox, Item::DeluxeCreatureBox,
                                       "shop/claw-machine: cloth dandelion cream"));
    kinds.add(Gym, {451, Keeper{Shopkeeper::Gym},
                    says(655,   // “No pain, no cake!”
                         656),  // “You pay by the second. How long today?”
                    sells({PurchaseKind::Training, {Item::GymTime}})});
    kinds.add(StudyCafe, {449, Thing{"shop/study-booth: cloth wood cream"},
                          says(657,   // “Shhh... silence, coffee and good grades.”
                               656),  // “You pay by the second. How long today?”
                          sells({PurchaseKind::Training, {Item::StudyTime}})});
    kinds.add(Jeweller, {448, Keeper{Shopkeeper::Jeweller}, says(678),  // “Looking for a ring? Who is the lucky one?”
                         sells({PurchaseKind::Ring, {ring_num.begin(), ring_num.end()}})});
    kinds.add(FastFood, {526, Keeper{Shopkeeper::FastFood}, welcomes(526, "S2:1200"),  // “Dandelburger” “Hi, this...”
                         sells({PurchaseKind::Takeaway, {25}, leftAtCornerShop})});
    kinds.add(Cafe, {47, Keeper{Shopkeeper::Cafe}, welcomes(47, "S856"),  // “Café” “H-hi... this is the {name}...”
                     sells({PurchaseKind::Takeaway, {12, 13}, leftAtCornerShop})});
    // “Grab a tray! Lunch is best while it's warm.”
    kinds.add(Canteen, {1232, Thing{"icons/cloche"}, says(1145), sells({PurchaseKind::CanteenMeal, {0, 23, 5}})});
    kinds.add(Caves, {-1, Keeper{Shopkeeper::Ghost}, says(852), caves});  // “Whooo goes there? Pick a cave, tickle...”
}
