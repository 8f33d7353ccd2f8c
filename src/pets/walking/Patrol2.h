#pragma once

#include "figures/PetFigure.h"

class isPlayerPet;

// How a pet spends its time: it strolls, rests, eats when the walks have made it hungry, and plays with another one.
// One pair plays at a time; the hub has it as PlayPet.
class Patrol2 : public Component {
   public:
    explicit Patrol2(isPlayerPet& pet);

    bool hasTimeForPlayer() const { return !_nowEat && _nowPlay == Play::None; }
    void waitForPlayer();                        // who comes to play
    void MotionChange(PetIdle idle, bool paws);  // while it stands

    void StopMotion();          // until it is told to go on; its playmate goes its own way
    void FirstMovintSetting();  // goes on, from the beginning

    int _myHungry = 50;  // how full it is

    void shown() override { FirstMovintSetting(); }
    void hidden() override { StopMotion(); }

   private:
    enum class Play { None, Available, Paired, WithPlayer };

    Routine MainLoop();
    Path pickWay();
    Routine EatMotion();
    Routine rest();
    Ref<Patrol2> findPlaymate() const;
    Routine PlayOtherPet(Ref<Patrol2> playmate);
    void leavePlaymate();
    void settle();

    Ref<isPlayerPet> _mypet;
    Running living;
    Play _nowPlay = Play::None;
    bool _nowEat = false;  // or is on its way to the bowl
};
