/*
 * Shows the present home beside the next one and sells the move between them. The level in
 * FurData.HouseLV drives it all: shown() describes that level and the one after, and Btn_Contract
 * offers a purchase whose uid is the next level. The purchase dialog then runs moveIn, which takes
 * the deposit, stores the new level, gives the presents and sends the player to the new home.
 * Furniture still to be upgraded, debt or too little money stops the contract before the dialog
 * opens.
 */
#include "home/furniture/RealE.h"

#include "data/save/DataManager.h"
#include "data/tables/GameTables.h"
#include "data/texts/Labels.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "economy/MoneyControll.h"
#include "economy/purchases/PurchaseDialog.h"
#include "economy/rewards/Currencies.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Box.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "home/furniture/Furniture.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Flights.h"
#include "hub/floor/Sounds.h"
#include "pets/PetGroups.h"
#include "phone/PhoneControll.h"
#include "world/travel/MapManager.h"

namespace {

int house() { return saved().FurData.HouseLV; }
// The deposit for the home after the present one, so it has a meaning only below topHouse. Its
// result changes as soon as HouseLV does.
int deposit() { return TextSetting::Txt_House_Deposit.at(house() + 1); }

// An empty Refusal means that nothing is missing. Otherwise it names each kind of furniture that
// furnitureMissing() returns, in one sentence.
Refusal ContractCheck() {
    std::vector<std::string> names;
    for (const int kind : furnitureMissing()) names.push_back(furnitureName(kind));
    if (names.empty()) return {};
    return fill(T::W(218), {{"text", listed(names)}});  // “Upgrade to the top first: {text}”
}

// Gives the first reason that applies: furniture, then debt, then too little money. Debt is tested
// before the deposit because a negative balance would also fail that test and get the less exact
// message.
Refusal whyNotSign() {
    if (Refusal unfurnished = ContractCheck()) return unfurnished;
    if (saved().Goodsdata.Me_isMoney < 0) return T::S2(1309);  // “Pay off your debt first.”
    if (saved().Goodsdata.Me_isMoney < deposit())
        return fill(T::S(217), {{"name",        // “{name}? Not enough yet!”
                                 T::W(160)}});  // “Money”
    return {};
}

void describe(Object& column, int level) {
    using Table = TextSetting;
    // An empty text hides its label instead of leaving a blank one. The test has to come before
    // the move, which gives the string away.
    const auto write = [&](const char* name, std::string words) {
        Object& text = *column.find(name);
        text.setShown(!words.empty());
        text.get<Text>().set(std::move(words));
    };
    column.find("Img_building")->get<Image>().show("RealESprite", level);
    // Levels count from 0 in the save and from 1 on the screen: level 0 reads LV.1.
    write("text_title", format("<size=7>LV.{0}</size>\n{1}", level + 1, Table::Txt_House_Name.at(level)));
    write("text_price", labelled(T::W(71), moneyText(Table::Txt_House_Fee.at(level))));            // “Rent”
    write("text_pet", labelled(T::W(121), std::to_string(PetGroups::slotsIn(level))));             // “Pets”
    // The table holds what is added to a base of 2, so an entry of 1 is shown as +3.
    write("text_potion", format("{0} +{1}", T::W(559), PotionSlotAdd.at(level) + 2));              // “Potion Slots”
    write("text_invite", labelled(T::W(1311), format("{0}{1}", Table::Txt_House_Invite.at(level),  // “Guests”
                                                     T::W(405))));
    write("text_ex", Table::Txt_House_Lang2.at(level));
}

// The agent waives the very first deposit, and every move comes with a present.
bool moveIn(const Order& order) {
    constexpr int gems = 100, stars = 1000;
    // The kind is registered with Payment::ByDeed, so the money is taken here. This must precede
    // the change of HouseLV: moving from level 1 to 2, deposit() reads entry 2 now, but would read
    // entry 3 afterwards.
    if (house() > 0) hub().MoneyCont->UseMoney(deposit());
    change(saved().Tutodata).Tuto6_MoveHouse[1] = true;
    change(saved().FurData).HouseLV = order.uid;
    giveGems(gems, hub().PC_->object(), 5);
    giveStars(stars, hub().PC_->object());

    const std::string present = inWords(Price::gems(gems)) + " + " + inWords(Price::stars(stars));
    toast(T::W(562) + "\n" + present, Emblem::NewHouse);  // “Happy new home!”
    hub().PC_->object().hide();
    hub().MM->MoveToMove(order.uid);
    return true;
}

}  // namespace

void RealE::bind(Binder& b) {
    b("current", current);
    b("next", next);
    b("topmost", topmost);
    b("terms", terms);
    b("text_contractFee", text_contractFee);
    b("st_ContractEX", st_ContractEX);
    b("Btn_contract", Btn_contract, &RealE::Btn_Contract);
}

// At the top home the next column and the terms give way to the topmost sign, and the early return
// keeps the code from looking up a level beyond the last. The button also goes to rest while
// furniture is missing; debt and lack of money don't show here and are told on the tap.
void RealE::shown() {
    const bool higher = house() < topHouse;
    const Refusal missing = ContractCheck();
    describe(*current, house());
    next->setShown(higher);
    terms->setShown(higher);
    topmost->setShown(!higher);
    Btn_contract->wear("rest", !higher || missing);
    if (!higher) return;
    describe(*next, house() + 1);
    next->get<Box>().wear("chosen", !missing);
    text_contractFee->set(labelled(T::W(13), moneyText(deposit())));  // “Deposit”
    st_ContractEX->set(missing.value_or(""));
    st_ContractEX->object().setShown(missing.has_value());
}

void RealE::Btn_Contract() {
    // Tested again here because everything below looks up the level after the present one.
    if (house() >= topHouse) return refuse(T::S(379));  // “That's all for now!”
    if (told(whyNotSign())) return;
    sfx(Sfx::Click);
    hub().purchase->NomalPurchaseSetting({.kind = PurchaseKind::House,
                                          // “{0} Deposit”
                                          .name = format(T::W(1310), TextSetting::Txt_House_Name.at(house() + 1)),
                                          .uid = house() + 1,
                                          .price = Price::money(deposit()),
                                          .picture = CellLook{{{"RealESprite", house() + 1}}}});
}

// Connects the three ways in: the component for the template, the app on the phone, and the deed
// for the House purchases that Btn_Contract starts.
void registerRealEstate(ControllCenter& hub) {
    templates().component<RealE>();
    hub.PC_->apps.add(PhoneApp::RealEstate, {"home/real-estate"});
    hub.purchase->kinds.add(PurchaseKind::House, {.deed = moveIn, .payment = Payment::ByDeed, .question = 1314});
}
