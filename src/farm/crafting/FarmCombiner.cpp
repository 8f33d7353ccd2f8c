/*
 * Runs both kitchens on top of the general workshop. The chosen tab decides who is shown, what is
 * said and which menu opens, and the menu entries lead to recipe lists or to a sale. Selling
 * dishes takes two stages: the picks are remembered in ListSelectFood while the purchase dialog
 * asks, and FoodSellFinish then takes them from the bag and pays.
 */
#include "farm/crafting/FarmCombiner.h"

#include "data/save/DataManager.h"
#include "data/tables/ItemLists.h"
#include "data/texts/Labels.h"
#include "data/texts/T.h"
#include "economy/Pantry.h"
#include "economy/cells/SellObj.h"
#include "economy/purchases/PurchaseDialog.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Box.h"
#include "engine/ui/Text.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Flights.h"
#include "hub/hud/Popups.h"
#include "npc/TownLooks.h"
#include "phone/PhoneControll.h"
#include "phone/messages/Messages.h"
#include "ui/portraits/ImgPlayerAnim.h"

namespace {

Choices dishes() {
    Choices portions;
    // Each portion is an entry of its own, so a bag of {4, 4, 7} gives three choices, two of them
    // with the same id.
    for (int food : saved().Characterdata.FoodInfo) portions.push_back({food, foodCell(food)});
    return portions;
}

}  // namespace

void FarmCombiner::bind(Binder& b) {
    Workshop::bind(b);
    b("Btn_menu", tabs);
    b("Btn_menu0", [this] { FarmCombiFirstSetting(false); });
    b("Btn_menu1", [this] { FarmCombiFirstSetting(true); });
    b("Pot", pot);
    object().find("Title")->get<Text>().setKey("W323");  // “Cooking”
    object().find("Tabs")->show();
}

// Tab 0 is Mum's kitchen and tab 1 the player's. Mum and the pot are never shown together.
void FarmCombiner::FarmCombiFirstSetting(bool toCook) {
    tabs[0]->wear("chosen", !toCook);
    tabs[1]->wear("chosen", toCook);
    _NPC->object().setShown(!toCook);
    pot->setShown(toCook);
    if (!toCook) return openMumsKitchen();
    // The name is left empty because nobody stands in the player's own kitchen.
    say("", T::S(1039));  // “What's cooking today?”
    openMenu({{"Btn_Make0_food", "icons/pan", T::W(2001), [this] { openList(RecipeBook::Kitchen); }}});  // “Cook”
}

void FarmCombiner::openMumsKitchen() {
    _NPC->wear(friendLook(Friend::Mum));
    say(hub().messages->GetNPCName(Friend::Mum), T::S(1038));  // “Fresh from the field? Bring it here and I'll...”
    // “Learn Recipes”
    openMenu({{"Btn_Make_nomalrecipe", "icons/recipe-book", T::W(2003), [this] { openList(RecipeBook::Lessons); }},
              // “Learn Special Recipes”
              {"Btn_Make0", "icons/golden-book", T::W(2004), [this] { openList(RecipeBook::SpecialLessons); }},
              {"Btn_Sell", "icons/basket", T::W(2005),  // “Sell Ingredients”
               [this] { openSale(saleOfItems(Farm_num, PurchaseKind::SellProduce)); }},
              {"Btn_Sell2", "icons/cloche", T::W(2006), [this] { openSale(saleOfDishes()); }}});  // “Sell Food”
}

// The callbacks hold on to this object, so it has to outlive the sale and its dialog.
Workshop::Sale FarmCombiner::saleOfDishes() {
    const auto sell = [this](const Choices& picked) {
        // An earlier sale may have been called off after picking, so its leftovers must go first
        // or they would be sold as well.
        ListSelectFood.clear();
        for (const Choice& portion : picked) ListSelectFood.push_back(portion.id);
        askToBuy({.kind = PurchaseKind::SellDishes,
                  .name = T::W(28),  // “Food”
                  .price = Price::money(5000),
                  .quantity = static_cast<int>(picked.size()),
                  .picture = picked.front().look,
                  .after = [this] { showSale(); }});
    };
    return {dishes, sell, true};
}

// The player goes on living behind the phone, and may have eaten one meanwhile.
bool FarmCombiner::FoodSellFinish(Price price) {
    // The picks are taken from a copy, so a sale succeeds as a whole or leaves the bag alone. With
    // 4, 4 and 7 picked but only {4, 7} left, the second 4 is not found and nothing is saved or
    // paid.
    std::vector<int> left = saved().Characterdata.FoodInfo;
    for (int food : ListSelectFood) {
        const auto portion = std::ranges::find(left, food);
        if (portion == left.end()) {
            refuse(T::S(276));  // “You don't have any.”
            showSale();
            return false;
        }
        // This removes just the one portion that was found, so two picks of the same food need two
        // portions.
        left.erase(portion);
    }
    // The bag is updated before the money is given, and both only after every pick was found.
    change(saved().Characterdata).FoodInfo = std::move(left);
    giveMoney(price.amount, object());
    return true;
}

void FarmCombiner::made(const CraftRecipe& recipe, int) {
    // Other products get no such message; the notice below does not depend on what was made.
    if (recipe.makes == CraftRecipe::Lesson) Pantry::tellOfRecipe(recipe.product);
    // Treats lie at hand outdoors, and so do seeds, of which some dishes are made.
    if (!hub().PC_->object().shown()) hub().popups->Trs_TalkNotice_chick_Setting();
}
