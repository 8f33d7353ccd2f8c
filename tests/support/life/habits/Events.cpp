// What the real calendar brings: trades of the weekday, festivals, and the month's creature
#include "life/Errands.h"

namespace {

bool openEvents(Life& life) { return pressInTurn(life, {"UI_Bot_iconObj7", "Panel_Quest/Img_menu2"}); }

bool pressIfOffered(Life& life, const std::string& button) { return life.sees(button) && press(life, button); }

bool drawPrizes(Life& life) {
    if (!openEvents(life)) return false;
    bool any = claimAll(life, "Trs_Scroll2");
    for (const char* draw : {"ObjRabbit/Btn_Draw", "Event_3/Btn_Draw", "Btn_NewGetHair", "Btn_NewGetCos"})
        any |= pressIfOffered(life, draw) && life.sees("IG_") && rewarded(life);
    return any;
}

bool trade(Life& life) {
    const std::string looks = fmt::format("ObjEvent_Wen/Btn_Get{}", life.dice.below(3));
    return openEvents(life) && (pressIfOffered(life, "ObjEvent_Tue/Btn_Get") || pressIfOffered(life, looks)) &&
           chooseAny(life) && rewarded(life);
}

// June's plant and October's hamster; in some other months there is an outing.
bool joinTheMonthsEvent(Life& life) {
    constexpr double care = 4, outing = 10;
    if (!openEvents(life)) return false;
    if (pressIfOffered(life, "Btn_Water")) return true;
    if (pressIfOffered(life, life.dice.oneOf({"btn_Eat", "btn_Play", "btn_Wash", "btn_Clean"})))
        return life.pause(care), true;
    if (!pressIfOffered(life, "CreatureEvent/Btn_Lock") || life.sees("Panel_Quest")) return false;
    life.ledger.finds(RewardKind::Item);  // wood
    life.pause(outing);
    for (const char* prey : {"Egg", "Monster"}) walkToNearest(life, prey);
    return true;
}

// They cross the screen whatever the player is busy with, and count for the events.
bool catchIt(Life& life, Object& runner) {
    return whyOutOfReach(runner).empty() && life.dice.chance(0.3f) && life.tap(runner);
}

// Nothing names what it drops.
bool catchCritter(Life& life, Object& critter) {
    life.ledger.mayGet(Reward::gems(1));
    life.ledger.mayGetATicket();
    return catchIt(life, critter);
}

const Habit habits[]{
    {"event prizes", Habit::Evening, 0.15f, drawPrizes},
    {"weekday trades", Habit::Evening, 0.15f, trade},
    {"the month's event", Habit::Evening, 0.12f, joinTheMonthsEvent},
};

const Reaction reactions[]{{"Btn_coc", catchCritter}, {"EventBird", catchIt}, {"ghost", catchIt}};

}  // namespace
