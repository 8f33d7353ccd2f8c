// Classes, exams, and the plans for the holidays
#include "life/Life.h"

namespace {

constexpr double shortestClass = 150;  // in energy

// About half of the week, and not in debt
bool attendClass(Life& life) {
    if (!life.canTap("UI_Bot_iconObj4") || life.energy() < 2 * shortestClass || life.money() < 0) return false;
    lookAfterNeeds(life);
    const double share = life.energy() * life.dice.real(0.3f, 0.7f);
    life.tap("UI_Bot_iconObj4");
    life.waitFor("Btn_GoClass");
    life.tapAny("Subjects/Menu*");
    life.tapIfThere("Uni_UI/Btn_SpeedBoost");
    while (life.amount("text_NowEnergy") < share) life.tap("Uni_UI/Btn_EXPlus");
    const double promised = life.amount("Text_NowScore");
    life.tap("Btn_GoClass");
    if (life.canTap("NomalNotice_OK")) return false;
    life.waitFor("Exit_Result", 600);
    if (const double scored = life.amount("text_Result_price"); life.amount("text_fail") == 0 && scored != promised)
        fail(fmt::format("the class promised {} and brings {}", promised, scored));
    return true;
}

// Somebody small may be running over the plan that it prefers.
bool planHolidays(Life& life, Object&) {
    if (!life.tapIfThere(fmt::format("Btn_Tap{}", life.dice.weighted({8, 1, 1})))) return false;
    life.tap("Real_Tap");
    return true;
}

// After a poor harvest Mum helps out.
bool gatherEggs(Life& life, Object&) {
    life.ledger.finds(RewardKind::Money);
    auto eggs = findAll("world/Egg");
    std::erase_if(eggs, [](Object* egg) { return !whyOutOfReach(egg->worldPosition()).empty(); });
    if (eggs.empty()) return false;
    life.tap(*eggs.back());
    life.player.run(1);
    return true;
}

const Habit studying{"class", Habit::Day, 0.9f, attendClass};

const Reaction reactions[]{
    {"UI_Bot_iconExam"}, {"Btn_SocreExit"},           {"Trs_Vacation/Btn_Tap0", planHolidays},
    {"UI_Bot_iconFarm"}, {"Trs_EggList", gatherEggs},
};

}  // namespace
