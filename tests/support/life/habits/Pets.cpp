// Getting pets, keeping them, and sending them out
#include "life/Errands.h"

namespace {

// Plays pet chores by pressing named buttons and checking what the screen shows afterwards. A
// chore returns true only if its last check holds, and a required step that fails ends it early.
// Chores that need a pet go through pickAPet first, and those at the breeder's through
// goToTheBreeder. The table at the end hands them over as habits.
bool drawPets(Life& life) {
    if (!openApp(life, PhoneApp::PetShop)) return false;
    for (const char* free : {"Btn_GetTodyPet", "Btn_LockAd"})
        if (press(life, free)) rewarded(life);
    // The outcome of this draw is dropped; the pet draw below alone decides the result.
    drawWithTickets(life, "Btn_PetCosDraw");
    return drawWithTickets(life, "Btn_PetDraw");
}

// Leaves one pet chosen, so the caller can go straight on to the button for its own chore.
bool pickAPet(Life& life) {
    return pressInTurn(life, {"UI_Bot_iconObj1", "Btn_GoMyPet"}) && pressAny(life, "TrsInvenList/Cell_*");
}

// Into the home, to work or to class
bool takeAlong(Life& life) {
    const std::string group = fmt::format("Group{}", life.dice.below(3));
    if (!pickAPet(life) || !pressInTurn(life, {"btn_Select12", group + "/Preset1"})) return false;
    // Read before OK, because success is a count that has grown: from 1 to 2 is true, a press that
    // leaves it at 1 is false.
    const double before = life.amount(group + "/Count");
    return press(life, group + "/Btn_OK") && life.sees(group) && life.amount(group + "/Count") > before;
}

bool dressAPet(Life& life) {
    // The costume counts as put on only when btn_Select0 has gone after the tap.
    return pickAPet(life) && press(life, "Btn_GoPetCostume") && pressAny(life, "TrsInvenList/Cell_*") &&
           life.tapIfThere("btn_Select0") && !life.sees("btn_Select0");
}

bool fillTheBowl(Life& life) {
    if (!life.sees("GuideBubbles/~bowl") || !life.sees("Grid_PetFood")) return false;
    life.take({"use", "Grid_PetFood"});
    return life.comes("Btn_NomalPurchase_OK") && press(life, "Btn_EXPlusMAXMAX") && life.buy();
}

bool addAStar(Life& life) {
    if (!pickAPet(life) || !life.tapIfThere("btn_Select3") || !life.comes("btn_OK2")) return false;
    // The places are counted once, before any cell is pressed. With three places, cells 0, 1 and 2
    // are given; if one can't be pressed, it ends before btn_OK2 confirms anything.
    for (std::size_t given = 0, places = findAll("eatBG*").size(); given < places; ++given)
        if (!press(life, fmt::format("_List_eatPet/Cell_{}", given))) return false;
    return pressInTurn(life, {"btn_OK2", "NomalNotice_OK"}) && life.comes("PetEnhance/btn_OK", 10) &&
           press(life, "PetEnhance/btn_OK");
}

// The deed is done when one is back with its finds.
bool sendOnTrips(Life& life) {
    if (!openShortcut(life, "Petcenter") || !press(life, "_sangin/Tab0")) return false;
    bool back = false;
    for (const char* trip : {"Btn_petcenter0", "Btn_petcenter1", "Btn_petcenter2"}) {
        if (!press(life, trip)) continue;
        // A panel without a choice ends the round, but finds from earlier trips still count.
        if (life.sees("_getpanel") && !chooseAny(life)) break;
        back |= life.sees("IG_") && rewarded(life);
    }
    return back;
}

// A child that is due waits there.
bool goToTheBreeder(Life& life) {
    return goOut(life, "PetPark") && walkTo(life, {18, -11}) && life.comes("_sangin/Btn_Exit", 2);
}

bool breed(Life& life) {
    if (!goToTheBreeder(life) || !press(life, "Btn_Bride") || !life.sees("Breeding")) return false;
    for (const char* parent : {"Breeding/Img_menu0", "Breeding/Img_menu1"})
        if (!press(life, parent) || !pressAny(life, "Breeding/Cell_*")) return false;
    if (!press(life, "Btn_Next") || !life.sees("text_Cost")) return false;
    // The cost on the screen is checked before Btn_Ok, so nothing is confirmed that can't be
    // spared.
    return canSpare(life, Price::money(std::llround(life.amount("text_Cost")))) &&
           pressInTurn(life, {"Breeding/Btn_Ok", "NomalNotice_OK"}) && life.buy();
}

bool crossTheRiver(Life& life) {
    constexpr double jump = 0.9;
    if (!goToTheBreeder(life) || !pressInTurn(life, {"Btn_MiniGame", "Btn_SelectPet"}) || !chooseAny(life))
        return false;
    if (life.dice.chance(0.3f)) return press(life, "Btn_QuickJoin") && rewarded(life);
    if (!press(life, "Btn_GoGame")) return false;
    while (life.sees("MiniGameObj") && !life.sees("IG_") && pressAny(life, "NextRow/Tube*")) life.player.run(jump);
    // The crossing ends when the game is gone, IG_ appears or no tube can be pressed; the button
    // home then tells whether it was finished.
    return life.comes("btn_GoBackHome", 3);
}

const Habit habits[]{
    {"drawing pets", Habit::Evening, 0.08f, drawPets},    {"taking a pet along", Habit::Morning, 0.1f, takeAlong},
    {"dressing a pet", Habit::Evening, 0.05f, dressAPet}, {"filling the bowl", Habit::Evening, 0.5f, fillTheBowl},
    {"a star for a pet", Habit::Evening, 0.1f, addAStar}, {"pet trips", Habit::Evening, 0.08f, sendOnTrips},
    {"breeding", Habit::Evening, 0.04f, breed},           {"pet contest", Habit::Evening, 0.04f, crossTheRiver},
};

}  // namespace
