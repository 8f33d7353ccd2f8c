#pragma once

#include "creatures/monsters/Hittable.h"

// The UFO of the arena. Every hit on it scores; it smokes more and more, and never falls.
class Saucer : public Hittable {
   public:
    Routine MoveUFO_Arc();  // it spirals in, opens its hatches and hovers
    Routine MoveUFO_SpiralExit();

    void bind(Binder& b) override;
    void tick() override;

   private:
    void hurt(int amount, Vec2 hitDirection) override;
    Routine MoveUFO_Oscillate();

    std::vector<Ref<Object>> ObjSmoke;
    Ref<Object> hatches;
    Running hovering;
};
