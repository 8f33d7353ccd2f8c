#pragma once

#include "engine/scene/Component.h"

// One seat of the concert hall
class SeatButton : public Component {
   public:
    void SeatSetting(int line, int number);
    void AISelectsetting();  // somebody else has it; the player's pick doesn't show that
    void setPicked(bool picked);

    int Line = 1, Number = 1;
    bool isSelect = false;  // taken

   private:
    void showState();

    bool picked = false;
};
