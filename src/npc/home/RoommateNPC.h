#pragma once

#include "npc/home/NPCWalk.h"

// The friend who has moved in: cooks for the player, eats, and rests with the phone.
class RoommateNPC : public NPCWalk {
   public:
    void bind(Binder& b) override;

   private:
    Routine live() override;
    WayRules ways() const override { return {.choice = WayRules::Choice::Nearest}; }

    Routine MoveCheck();
    Routine cook();
    Routine eat();
    Routine rest(int furniture);
    void joinIn(int furniture);
    void RmGetFood(int food);
};
