// The field: seeds, a little work, and the harvest that the nights have grown
#include "data/tables/ItemLists.h"
#include "life/Errands.h"

namespace {

constexpr Vec2 firstPlot{0, -2}, unclesCounter{10, -11};

bool buySeeds(Life& life) {
    constexpr int kinds = 18;  // after the plot, in the first row
    if (!walkTo(life, unclesCounter) || !life.comes("_sangin/Btn_Exit", 2)) return false;
    const bool bought = buyWare(life, fmt::format("Ware_{}", 1 + life.dice.below(kinds))) && rewarded(life);
    return press(life, "_sangin/Btn_Exit") && bought;
}

// The seed is gone from the bar when the plot has taken it.
bool sow(Life& life) {
    if (!cellOf("WeaponList", seed_num) && !buySeeds(life)) return false;
    if (!walkTo(life, firstPlot)) return false;
    Object* cell = cellOf("WeaponList", seed_num);
    if (!cell) return false;
    const int seed = itemOn(*cell->find("ImgItem")).value();
    const std::string before = life.read("WeaponList");
    if (!press(life, *cell) || (life.sees("WeaponList") && life.read("WeaponList") == before)) return false;
    life.ledger.gives(Reward::item(seed));
    return true;
}

// On the first visit the bird leads to the counter, where the first plot is free. What is ripe is harvested by a
// step on it.
bool farm(Life& life) {
    constexpr double lesson = 20, work = 3;
    life.ledger.finds(RewardKind::Item);
    if (!pressInTurn(life, {"UI_Bot_iconObj6", "Btn_Adventure", "Btn_GoFarm"})) return false;
    life.waitUntil([&] { return life.canTap("UI_Bot_iconTohome*") || life.canTap("_sangin/Btn_Exit"); }, lesson);
    life.pause(1);
    if (!life.sees("plot") && life.comes("_sangin/Btn_Exit", lesson) && buyWare(life, "Ware_0"))
        life.comes("WeaponList/Cell_0", lesson);
    const bool sown = !life.sees("growBarObj") && sow(life);
    if (sown) life.pause(work);
    walkToNearest(life, "Produce");
    return sown;
}

// A creature to help, and an animal for the meadow
bool hire(Life& life) {
    if (!openShortcut(life, "Farm") || !life.sees("_sangin") || !press(life, "_sangin/Tab1")) return false;
    if (press(life, "Livestock/Slot3") && life.sees("_getpanel") && !chooseAny(life)) return false;
    return press(life, "_sangin/Tab2") && press(life, fmt::format("Helpers/Slot{}", life.dice.below(2))) &&
           chooseAny(life);
}

const Habit habits[]{
    {"sowing", Habit::Morning, 0.08f, farm},
    {"farm helpers", Habit::Evening, 0.05f, hire},
};

}  // namespace
