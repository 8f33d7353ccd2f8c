// What the player does with what it has
#include "data/tables/ItemLists.h"
#include "life/Errands.h"

namespace {

bool pickAny(Life& life, const Words& way) { return pressInTurn(life, way) && pressAny(life, "TrsInvenList/Cell_*"); }

bool pickAnyClothes(Life& life) {
    return pickAny(life, {"UI_Bot_iconObj2", life.dice.oneOf({"Btn_GoMyHair", "Btn_GoMyCos", "Btn_GoMyAcc"})});
}

// The item that is picked, if it is one of these
std::optional<int> pickItem(Life& life, std::span<const int> items) {
    if (!pressInTurn(life, {"UI_Bot_iconObj0", "Btn_ItemSetting"})) return {};
    for (int pages = 0; pages < 4 && !cellOf("TrsInvenList", items) && life.canTap("TrsInvenList/Cell_*"); ++pages)
        scrollOn(life, "TrsInvenList");
    if (Object* cell = cellOf("TrsInvenList", items); !cell || !press(life, *cell)) return {};
    const auto picked = itemOn(findShown("_isItem/ImgItem"));
    return picked && contains(items, *picked) ? picked : std::nullopt;
}

// A quarter of what there is, or the larder would soon be full
bool eatDishes(Life& life) {
    if (!pressInTurn(life, {"UI_Bot_iconObj0", "Btn_FoodSetting"})) return false;
    const double before = life.amount("Text_Count");
    for (int dishes = 1 + static_cast<int>(before) / 4; dishes > 0; --dishes)
        if (!pressAny(life, "TrsInvenList/Cell_*") || !life.tapIfThere("btn_Select4")) break;
    return life.amount("Text_Count") < before;
}

bool drinkAPotion(Life& life) {
    const auto potion = pickItem(life, Potion_num);
    if (!potion) return false;
    if (!life.tapIfThere("btn_Select4") || life.sees("~That's the limit!")) return false;
    life.ledger.gives(Reward::item(*potion));
    return true;
}

bool putUpAGadget(Life& life) {
    return pickItem(life, ToolItme_num) && life.tapIfThere("btn_Select10") && life.sees("btn_Select11");
}

bool placeACreature(Life& life) {
    if (!pickAny(life, {"UI_Bot_iconObj0", "Btn_CreatureSetting"})) return false;
    return !life.tapIfThere("btn_Select6") && life.tapIfThere("btn_Select8") && life.sees("btn_Select6");
}

bool dress(Life& life) { return pickAnyClothes(life) && life.tapIfThere("btn_Select0") && !life.sees("btn_Select0"); }

bool enhanceClothes(Life& life) {
    if (!pickAnyClothes(life) || !life.tapIfThere("btn_Select3") || !press(life, "ItemEnhance/Btn_EXPlus"))
        return false;
    const Price price = Price::gems(std::llround(life.amount("text_PlusGem")));
    if (!canSpare(life, price) || !pressInTurn(life, {"btn_Ok", "NomalNotice_OK"})) return false;
    life.ledger.pays(price);
    return life.comes("text_EnhanceFin", 5);
}

const Habit habits[]{
    {"eating from the bag", Habit::Evening, 0.15f, eatDishes},
    {"drinking a potion", Habit::Morning, 0.15f, drinkAPotion},
    {"putting up a gadget", Habit::Evening, 0.05f, putUpAGadget},
    {"placing a creature", Habit::Evening, 0.05f, placeACreature},
    {"dressing", Habit::Morning, 0.08f, dress},
    {"enhancing clothes", Habit::Evening, 0.05f, enhanceClothes},
};

}  // namespace
