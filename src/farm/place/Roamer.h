#pragma once

#include "figures/ways/Walker.h"

// An animal of the farm that goes somewhere, rests for ten seconds, and goes somewhere else. Its picture looks left.
class Roamer : public Component {
   public:
    void bind(Binder& b) override;
    void shown() override;

   protected:
    virtual void step(Vec2 way) = 0;
    virtual void rest() = 0;
    void stay();  // on the nearest cell, until it is shown again

    Cell bottomLeft{-10, -10}, topRight{9, 9};  // of where it goes
    WayRules ways = animalWays;
    Ref<class Sprite> picture;

   private:
    Routine AutoMoveLoop();

    Ref<Walker> walker;
    Running roaming;
};
