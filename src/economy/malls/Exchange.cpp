#include "economy/malls/Exchange.h"

#include "data/save/DataManager.h"
#include "data/tables/Creatures.h"
#include "data/tables/ItemLists.h"
#include "data/texts/DateWords.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "economy/Pantry.h"
#include "economy/cells/SellObj.h"
#include "economy/malls/Malls.h"
#include "economy/purchases/PurchaseDialog.h"
#include "economy/rewards/Currencies.h"
#include "engine/base/Format.h"
#include "engine/base/Random.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Templates.h"
#include "engine/ui/ScrollView.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Bag.h"
#include "hub/floor/Day.h"
#include "phone/PhoneControll.h"
#include "ui/dialogs/NoticeDialog.h"

namespace {

constexpr Price aCreature = Price::stars(100'000), aRecipe = Price::stars(2'000), aBlaster = Price::stars(100'000),
                aGuitar = Price::stars(10'000);

constexpr int moneyAPiece = 10'000, atOnce = 12;  // of what is drawn

constexpr int plainFood = 0;

using Objection = Refusal (*)();

Refusal none() { return {}; }
// “That's the limit!”
Refusal allRecipesKnown() { return contains(saved().Recipedata.Get, 0) ? std::nullopt : Refusal(T::S(3)); }

// Sold by the piece, after a question
Ware single(Ware ware, Price price, Notice question, Objection objection = none) {
    ware.price = price;
    ware.buy = [=, name = ware.name] {
        // “Buy this?”
        if (!refused(whyNotPay(price)) && !refused(objection())) notice(question, name + "\n\n" + T::S(5));
    };
    return ware;
}

// As many as the player likes
Ware inBulk(Ware ware, int stars, PurchaseKind kind, Objection objection = none) {
    ware.price = Price::stars(stars);
    ware.buy = [objection, order = orderOf(kind, -1, ware)] {
        if (!refused(whyNotPay(order.price)) && !refused(objection())) askToBuy(order);
    };
    return ware;
}

Ware emblem(int picture, std::string name) { return {emblemCell(picture, ""), std::move(name)}; }
// Some languages count tickets with a word of their own.
Ware ticket(RewardKind kind) {
    const std::string name = T::W(currencyOf(kind).word), counter = T::W(212);
    return emblem(currencyOf(kind).emblem, counter.empty() ? name : format("{0} 1{1}", name, counter));
}

Wares offers(int creature) {
    using Kind = PurchaseKind;
    constexpr int burger = 25;
    Ware ofTheMonth = itemWare(creature);
    ofTheMonth.count = format(T::W(1222), monthInLabel(realMonth()));  // “{0} Creature”
    return {
        single(ofTheMonth, aCreature, Notice::BuyMonthsCreature),
        single(emblem(Emblem::RecipeBook, T::W(1212)), aRecipe, Notice::BuyRecipe, allRecipesKnown),  // “Random Recipe”
        inBulk(emblem(Emblem::Money, moneyText(moneyAPiece)), 100, Kind::MoneyForStars),
        inBulk(ticket(RewardKind::CostumeTicket), 500, Kind::CostumeTickets),
        inBulk(ticket(RewardKind::PetCostumeTicket), 500, Kind::PetCostumeTickets),
        inBulk(ticket(RewardKind::PetTicket), 1'500, Kind::PetTickets),
        inBulk(ticket(RewardKind::SpecialCostumeTicket), 5'000, Kind::SpecialCostumeTickets),
        inBulk(ticket(RewardKind::SpecialPetCostumeTicket), 5'000, Kind::SpecialPetCostumeTickets),
        inBulk(ticket(RewardKind::SpecialPetTicket), 15'000, Kind::SpecialPetTickets),
        single(itemWare(Item::Blaster), aBlaster, Notice::BuyBlaster),
        inBulk({{{{"FoodSprite", burger}}}, T::W(568)}, 500, Kind::RandomFoods, whyNoRoomForFood),  // “Random Food”
        inBulk({{{{"ItemSprite", Item::Tablet}}}, T::W(569)}, 5'000, Kind::RandomItems),            // “Random Item”
        single(itemWare(Item::Guitar), aGuitar, Notice::BuyGuitar),
        inBulk(foodWare(plainFood, {}), 5'000, Kind::PlainFood, whyNoRoomForFood),
        inBulk(itemWare(Item::FishingRod), 10'000, Kind::FishingRod),
    };
}

void buyItem(int uid, Price price) {
    if (pay(price)) give({Reward::item(uid)});
}

void buyCreature() { buyItem(hub().PC_->window(PhoneApp::StarExchange)->get<Exchange>().ThisMonthDecoNum, aCreature); }

void buyRecipe() {
    const int recipe = Pantry::GetRandomRecipe();
    if (recipe == Pantry::none) return refuse(T::S(3));  // “That's the limit!”
    if (!pay(aRecipe)) return;
    change(saved().Recipedata).Get.at(recipe) = 1;
    Pantry::tellOfRecipe(recipe);
}

// Each piece is a reward of its own.
auto each(Reward (*draw)(const Order&)) {
    return [draw](const Order& order) {
        give(several(order.quantity, [&] { return draw(order); }));
        return true;
    };
}

PurchaseDialog::Kind forStars(RewardKind goods, int piece = 1) {
    return {.deed =
                [=](const Order& order) {
                    give({{goods, 0, std::int64_t{piece} * order.quantity}});
                    return true;
                },
            .limit = PurchaseDialog::Limit::Balance};
}

int roomForFoods(const Order&) { return std::min(foodRoom(), atOnce); }

void addBulkPurchases(PurchaseDialog& dialog) {
    auto& kinds = dialog.kinds;
    kinds.add(PurchaseKind::CostumeTickets, forStars(RewardKind::CostumeTicket));
    kinds.add(PurchaseKind::PetCostumeTickets, forStars(RewardKind::PetCostumeTicket));
    kinds.add(PurchaseKind::PetTickets, forStars(RewardKind::PetTicket));
    kinds.add(PurchaseKind::SpecialCostumeTickets, forStars(RewardKind::SpecialCostumeTicket));
    kinds.add(PurchaseKind::SpecialPetCostumeTickets, forStars(RewardKind::SpecialPetCostumeTicket));
    kinds.add(PurchaseKind::SpecialPetTickets, forStars(RewardKind::SpecialPetTicket));
    kinds.add(PurchaseKind::MoneyForStars, forStars(RewardKind::Money, moneyAPiece));

    const auto rods = [](const Order& order) {
        give({Reward::item(Item::FishingRod, order.quantity)});
        return true;
    };
    const auto plain = [](const Order&) { return Reward::food(plainFood); };
    const auto anyFood = [](const Order&) { return Reward::food(dice().below(superRecipe.front())); };
    const auto anyItem = [](const Order&) { return Reward::item(dice().oneOf(GetItme_num)); };
    kinds.add(PurchaseKind::FishingRod,
              {rods, [](const Order&) { return mostOfOneThing - itemCount(Item::FishingRod); }});
    kinds.add(PurchaseKind::PlainFood, {each(plain), roomForFoods});
    kinds.add(PurchaseKind::RandomFoods, {each(anyFood), roomForFoods});
    kinds.add(PurchaseKind::RandomItems, {each(anyItem), [](const Order&) { return atOnce; }});
}

}  // namespace

void Exchange::bind(Binder& b) { b("scroller", scroller); }

void Exchange::shown() {
    ThisMonthDecoNum = DecoItemMonthNum.at(realMonth() - 1);
    scroller->scrollTo(0);
    showWares(scroller->object(), offers(ThisMonthDecoNum));
}

void addStarExchange(ControllCenter& hub) {
    templates().component<Exchange>();
    hub.PC_->apps.add(PhoneApp::StarExchange, {"economy/star-exchange"});
    addBulkPurchases(*hub.purchase);

    auto& codes = hub.notice->codes;
    codes.add(Notice::BuyMonthsCreature, {buyCreature});
    codes.add(Notice::BuyRecipe, {buyRecipe});
    codes.add(Notice::BuyBlaster, {.ok = [] { buyItem(Item::Blaster, aBlaster); }, .sound = Sfx::Knock});
    codes.add(Notice::BuyGuitar, {[] { buyItem(Item::Guitar, aGuitar); }});
}
