/*
 * Registers the choosers that work on what the player carries: drinking a potion, selling produce
 * or fish, and picking a food as a gift. Each kind is a bundle of functions for GetPanel: one
 * lists the choices, one acts on what was picked, and some add a line of text below. Both potion
 * kinds are built alike, and the two sales share one recipe that differs only in its title and in
 * how it lists, counts and takes the goods.
 */
#include "data/records/PotionData.h"
#include "data/save/DataManager.h"
#include "data/tables/ItemLists.h"
#include "data/texts/Labels.h"
#include "data/texts/TextSetting.h"
#include "economy/Potions.h"
#include "economy/choosers/Choosers.h"
#include "engine/base/Format.h"
#include "farm/crafting/Panel_PotionDetail.h"
#include "farm/crafting/PotionControll.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Bag.h"
#include "hub/floor/Flights.h"
#include "ui/dialogs/GetPanel.h"
#include "ui/dialogs/TrsBG.h"

namespace {

// A potion is at work while it has weeks left. The uids are sorted so that the cells keep a steady
// order, whatever order the dictionary yields.
std::vector<CellLook> potionsAtWork() {
    std::vector<int> working;
    for (const auto& [uid, potion] : PotionList::PotionDataDic)
        if (potion.Week > 0) working.push_back(uid);
    std::ranges::sort(working);
    std::vector<CellLook> cells;
    for (int uid : working)
        cells.push_back({{{"IconSprite", PotionControll::iconOf(uid)}}, TextSetting::Txt_Item_Lang.at(uid)});
    return cells;
}

void showPotionsAtWork() {
    openPopup(Popup::PotionDetail);
    hub()._trsBG->object().toFront();
    hub()._potiondetail->PotionDetailFirstSetting(Panel_PotionDetail::Alone);
}

GetPanel::Line describe(const Choices& picked) {
    // Nothing may be picked yet, and front() needs at least one choice.
    if (picked.empty()) return {};
    const int uid = picked.front().id;
    return {TextSetting::Txt_Item_Lang.at(uid) + "\n" + inBrackets(TextSetting::Txt_Item_EX.at(uid))};
}

GetPanel::Kind potions() {
    return {.title = 602,
            .list = [](int) { return itemChoices(Potion_num); },
            .ok =
                [](const Choices& picked) {
                    UsePotionItem(picked.front().id);
                    return true;
                },
            .line = describe,
            .inUse = potionsAtWork,
            .inUseTapped = showPotionsAtWork};
}

// The buyers take all of what is picked, at this month's price.
GetPanel::Kind sale(int title, Choices (*list)(int), int (*count)(int), bool (*take)(int, int)) {
    // Serves both the payment and the line on show, so the two agree. With 3 of one thing and 2 of
    // another at a price of 100, it gives 5 * 100 = 500.
    const auto worth = [count](const Choices& picked) {
        std::int64_t pieces = 0;
        for (const Choice& choice : picked) pieces += count(choice.id);
        return pieces * saved().Characterdata.FishPrice;
    };
    return {
        .title = title,
        .list = list,
        .ok =
            [=](const Choices& picked) {
                // Pay before taking: worth() counts the goods anew, and would find them gone if
                // they were taken first.
                giveMoney(worth(picked), hub()._getpanel->object());
                for (const Choice& choice : picked) take(choice.id, count(choice.id));
                return true;
            },
        .many = true,
        .line =
            [=](const Choices& picked) { return GetPanel::Line{priceText(Price::money(worth(picked))), Icon::Money}; }};
}

// All but those of the farm kitchen
Choices everydayFoods(int) {
    Choices foods;
    // Relies on the kitchen's foods being numbered after all others. If superRecipe began with 40,
    // foods 0 to 39 would be listed.
    for (int food = 0; food < superRecipe.front(); ++food) foods.push_back({food, foodCell(food)});
    return foods;
}

bool giveFood(const Choices& picked) {
    give({Reward::food(picked.front().id)});
    return true;
}

}  // namespace

void addBagChoosers(GetPanel& chooser) {
    auto& kinds = chooser.kinds;
    kinds.add(ChooserKind::JobPotion, potions());
    kinds.add(ChooserKind::ClassPotion, potions());
    kinds.add(ChooserKind::SellProduce, sale(620, [](int) { return itemChoices(Farm_num); }, itemCount, takeItem));
    kinds.add(ChooserKind::SellFish, sale(658, [](int) { return fishChoices(); }, fishCount, takeFish));
    kinds.add(ChooserKind::AnyFood, {.title = 28, .list = everydayFoods, .ok = giveFood});
}
