/*
 * Holds one seat's place and state, and redraws it after each change.
 */
#include "quests/games/SeatButton.h"

#include "engine/scene/Object.h"
#include "engine/ui/Box.h"

void SeatButton::SeatSetting(int line, int number) {
    Line = line;
    Number = number;
    isSelect = false;
    setPicked(false);
}

void SeatButton::AISelectsetting() {
    isSelect = true;
    showState();
}

void SeatButton::setPicked(bool now) {
    picked = now;
    showState();
}

void SeatButton::showState() {
    // A sale under the player's pick stays hidden until setPicked(false); then the taken look and
    // the guest appear.
    const bool taken = isSelect && !picked;
    object().get<Box>().wear("picked", picked);
    object().get<Box>().wear("taken", taken);
    object().find("Guest")->setShown(taken);
}
