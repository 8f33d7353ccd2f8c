// Mushrooms and caves. The window at home names what was found there.
#include "life/Errands.h"

namespace {

bool bringHome(Life& life) {
    constexpr double journey = 6;
    return press(life, "UI_Bot_iconTohome*") && life.comes("IG_/Btn_OK", journey);
}

bool gather(Life& life) {
    constexpr int most = 12;
    if (!goOut(life, "30004Road")) return false;
    for (int picked = 0; picked < most && walkToNearest(life, "Mushroom");) ++picked;
    return bringHome(life);
}

// The jellies' gifts go straight into the bag.
bool hunt(Life& life) {
    constexpr Vec2 gatekeeper{3, -5};
    if (!goOut(life, "MysteryClub")) return false;
    if (!walkTo(life, gatekeeper) || !pressAny(life, "_sangin/Btn_Buy") || life.sees("_sangin")) return false;
    life.ledger.finds(RewardKind::Item);
    if (!life.waitUntil([&] { return life.sees("Monster"); }, 8)) return false;
    life.waitFor("UI_Bot_iconTohome*");
    life.pause(1);
    life.take({"tickle"});
    return true;
}

const Habit habits[]{
    {"mushrooms", Habit::Evening, 0.05f, gather},
    {"caves", Habit::Evening, 0.04f, hunt},
};

}  // namespace
