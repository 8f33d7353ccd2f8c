// Mum's kitchen and the potion table
#include "engine/ui/Box.h"
#include "life/Errands.h"

namespace {

// Those that can't be made are grey.
Object* findARecipe(Life& life) {
    constexpr int pages = 4;
    for (int page = 0; page < pages && life.comes("UI_Make0"); ++page) {
        auto cells = life.inReach("UI_Make0/Cell_*");
        std::erase_if(cells, [](Ref<Object> cell) { return cell->get<Box>().wears("resting"); });
        if (!cells.empty()) return life.dice.oneOf(cells).get();
        scrollOn(life, "UI_Make0");
    }
    return nullptr;
}

bool make(Life& life, const Words& wayToTheList) {
    Object* recipe = pressInTurn(life, wayToTheList) ? findARecipe(life) : nullptr;
    if (!recipe || !press(life, *recipe) || !life.sees("UI_Make1")) return false;
    if (life.dice.chance(0.5f)) life.tapIfThere("HowMany/Btn_EXPlus");
    Rewards needed;
    for (Object* ingredient : findAll("ObjIngr*"))
        needed.push_back(Reward::item(itemOn(*ingredient->find("Img")).value(),
                                      static_cast<int>(amountIn(wordsOn(*ingredient->find("Needed"))))));
    if (!press(life, "Btn_Make1_OK")) return false;
    for (const Reward& ingredient : needed) life.ledger.gives(ingredient);
    return life.sees("IG_") || life.sees("ObjNotice");
}

bool buyEggs(Life& life) {
    life.goHome();
    if (!canSpare(life, Price::money(1)) || !goOut(life, "UniStreet") || !visit(life, {3, -3}, "NPC_no_CSV"))
        return false;
    if (!pressInTurn(life, {"~Egg/Btn_Buy", "Btn_EXPlusMAX"}) || !life.buy()) return false;
    life.goHome();
    return true;
}

bool learn(Life& life) { return openShortcut(life, "Cooking") && make(life, {"Btn_menu0", "Btn_Make_nomalrecipe"}); }

bool cookWhatIsThere(Life& life) {
    return openShortcut(life, "Cooking") && make(life, {"Btn_menu1", "Btn_Make0_food"});
}

// With an empty larder there are always eggs, of which Mum teaches a dish.
bool cook(Life& life) {
    if (cookWhatIsThere(life)) return true;
    if (!buyEggs(life)) return false;
    learn(life);
    life.goHome();
    return cookWhatIsThere(life);
}

bool brew(Life& life) { return openShortcut(life, "Potion") && make(life, {"Btn_Make0"}); }

bool sell(Life& life) {
    const auto [table, goods] = life.dice.oneOf<std::pair<const char*, const char*>>(
        {{"Cooking", "Btn_Sell"}, {"Cooking", "Btn_Sell2"}, {"Potion", "Btn_Sell"}});
    return openShortcut(life, table) && press(life, goods) && pressAny(life, "UI_Sell/Cell_*") &&
           press(life, "Btn_SellOK") && life.sell();
}

const Habit habits[]{
    {"cooking", Habit::Evening, 0.04f, cook},
    {"brewing", Habit::Evening, 0.08f, brew},
    {"selling", Habit::Evening, 0.06f, sell},
};

}  // namespace
