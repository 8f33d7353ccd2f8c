#include "economy/purchases/Wares.h"

#include "data/save/DataManager.h"
#include "data/tables/ItemLists.h"
#include "economy/counters/WeeklyLimits.h"
#include "economy/purchases/PurchaseDialog.h"
#include "economy/rewards/Draws.h"
#include "engine/base/Random.h"
#include "hub/floor/Bag.h"
#include "hub/floor/Sounds.h"
#include "quests/VillagerRequests.h"

namespace {

constexpr int ringsAtOnce = 10, atOnce = 12;  // the most that the jeweller sells, and that the exchange draws

using Kind = PurchaseDialog::Kind;

// Each piece is a reward of its own.
auto each(Reward (*draw)(const Order&)) {
    return [draw](const Order& order) {
        give(several(order.quantity, [&] { return draw(order); }));
        return true;
    };
}

Kind forStars(RewardKind goods, int piece = 1) {
    return {.deed =
                [=](const Order& order) {
                    give({{goods, 0, std::int64_t{piece} * order.quantity}});
                    return true;
                },
            .limit = PurchaseDialog::Limit::Balance};
}

Kind moreRoom(int CharacterData::* room, int more) {
    return {[=](const Order&) {
        sfx(Sfx::Coins);
        change(saved().Characterdata).*room += more;
        return true;
    }};
}

int roomForFoods(const Order&) { return std::min(foodRoom(), atOnce); }

void addStarExchange(PurchaseDialog& dialog) {
    auto& kinds = dialog.kinds;
    kinds.add(PurchaseKind::CostumeTickets, forStars(RewardKind::CostumeTicket));
    kinds.add(PurchaseKind::PetCostumeTickets, forStars(RewardKind::PetCostumeTicket));
    kinds.add(PurchaseKind::PetTickets, forStars(RewardKind::PetTicket));
    kinds.add(PurchaseKind::SpecialCostumeTickets, forStars(RewardKind::SpecialCostumeTicket));
    kinds.add(PurchaseKind::SpecialPetCostumeTickets, forStars(RewardKind::SpecialPetCostumeTicket));
    kinds.add(PurchaseKind::SpecialPetTickets, forStars(RewardKind::SpecialPetTicket));
    kinds.add(PurchaseKind::MoneyForStars, forStars(RewardKind::Money, 10'000));

    const auto rods = [](const Order& order) {
        give({Reward::item(Item::FishingRod, order.quantity)});
        return true;
    };
    const auto plainFood = [](const Order&) { return Reward::food(0); };
    const auto anyFood = [](const Order&) { return Reward::food(dice().below(superRecipe.front())); };
    const auto anyItem = [](const Order&) { return Reward::item(dice().oneOf(GetItme_num)); };
    kinds.add(PurchaseKind::FishingRod,
              {rods, [](const Order&) { return mostOfOneThing - itemCount(Item::FishingRod); }});
    kinds.add(PurchaseKind::PlainFood, {each(plainFood), roomForFoods});
    kinds.add(PurchaseKind::RandomFoods, {each(anyFood), roomForFoods});
    kinds.add(PurchaseKind::RandomItems, {each(anyItem), [](const Order&) { return atOnce; }});
}

// One neighbour counts the cards. Another hopes for any prize at first, then for a fourth, then for a third.
bool scratch(const Order& order) {
    constexpr int counter = 11, gambler = 3;
    constexpr RewardKind hopes[]{RewardKind::FifthPrize, RewardKind::FourthPrize, RewardKind::ThirdPrize};
    change(saved().Characterdata).TodayloEx += order.quantity;
    const Rewards cards = several(order.quantity, [] { return Reward{DrawPrize()}; });
    countForRequest(counter, order.quantity);
    if (const auto stage = acceptedRequest(gambler))
        for (const Reward& card : cards)
            if (card.kind != RewardKind::LotteryBlank && card.kind <= hopes[*stage]) countForRequest(gambler);
    give(cards);
    return true;
}

Kind boxes(int (*draw)()) {
    const auto open = [draw](const Order& order) {
        constexpr int collector = 12;
        CharacterData& player = change(saved().Characterdata);
        player.AlpacaEx += order.quantity;
        player.TodayAlpaEx += order.quantity;
        countForRequest(collector, order.quantity);
        give(several(order.quantity, [draw] { return Reward::item(draw()); }));
        return true;
    };
    return {open, [](const Order&) { return boxesLeft(); }};
}

bool takeAway(const Order& order) {
    change(saved().Settingdata).Save_TodayCSVBuyEx += order.quantity;
    give(Rewards(order.quantity, Reward::food(order.uid)));
    return true;
}

int leftToTakeAway(const Order&) { return std::min(foodRoom(), leftAtCornerShop()); }

void addTownShops(PurchaseDialog& dialog) {
    auto& kinds = dialog.kinds;
    kinds.add(PurchaseKind::Lottery, {scratch, [](const Order&) { return scratchCardsLeft(); }});
    kinds.add(PurchaseKind::CreatureBox, boxes(GetRandomAlpaca));
    kinds.add(PurchaseKind::DeluxeCreatureBox, boxes(GetRandomAlpaca2));
    kinds.add(PurchaseKind::Ring,
              {buyItems, [](const Order& order) { return std::min(roomForItem(order), ringsAtOnce); }});
    kinds.add(PurchaseKind::Takeaway, {takeAway, leftToTakeAway});
    kinds.add(PurchaseKind::Seeds, {.deed = buyItems, .most = roomForItem, .toMost = true});
}

void addSales(PurchaseDialog& dialog) {
    const auto sell = [](const Order& order) { return takeItem(order.uid, order.quantity); };
    const auto held = [](const Order& order) { return itemCount(order.uid); };
    const auto forAlchemists = [](const Order& order) {
        return order.price * (saved().Characterdata.Club == Club::Alchemy ? 3 : 1);
    };
    dialog.kinds.add(PurchaseKind::SellProduce,
                     {.deed = sell, .most = held, .toMost = true, .payment = Payment::Sells});
    dialog.kinds.add(PurchaseKind::SellPotions,
                     {.deed = sell, .most = held, .payment = Payment::Sells, .price = forAlchemists});
}

}  // namespace

bool buyItems(const Order& order) {
    give({Reward::item(order.uid, order.quantity)});
    return true;
}

int roomForItem(const Order& order) { return mostOfOneThing - itemCount(order.uid); }

void addWares(PurchaseDialog& dialog) {
    addStarExchange(dialog);
    addTownShops(dialog);
    addSales(dialog);
    dialog.kinds.add(PurchaseKind::PetRoom, moreRoom(&CharacterData::PetMax, 5));
    dialog.kinds.add(PurchaseKind::FoodRoom, moreRoom(&CharacterData::FoodMax, 10));
    dialog.kinds.add(PurchaseKind::BowlRoom, moreRoom(&CharacterData::PetFoodMax, 1000));
}
