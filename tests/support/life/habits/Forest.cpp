// Mushrooms and caves. What is found there is paid out at home.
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

// The blaster fires the way that the player last went.
void walkUpTo(Life& life, Vec2 monster) {
    const Vec2 side = life.dice.oneOf<Vec2>({{0, 1}, {1, 0}, {-1, 0}, {0, -1}});
    if (walkTo(life, monster + side * 2) && walkTo(life, monster + side)) life.pause(1.5);
}

// The jellies' gifts go straight into the bag.
bool hunt(Life& life) {
    constexpr Vec2 gatekeeper{3, -5};
    constexpr int approaches = 15;
    if (!goOut(life, "MysteryClub")) return false;
    if (!walkTo(life, gatekeeper) || !pressAny(life, "_sangin/Btn_Buy") || life.sees("_sangin")) return false;
    life.ledger.finds(RewardKind::Item);
    if (!life.waitUntil([&] { return life.sees("Monster"); }, 8)) return false;
    life.pause(2);
    const Ref<Object> prey = *life.dice.oneOf(findAll("Monster"));
    for (int tries = 0; tries < approaches && prey; ++tries) walkUpTo(life, prey->worldPosition());
    return !prey;
}

const Habit habits[]{
    {"mushrooms", Habit::Evening, 0.05f, gather},
    {"caves", Habit::Evening, 0.04f, hunt},
};

}  // namespace
