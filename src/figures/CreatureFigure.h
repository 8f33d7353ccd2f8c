#pragma once

#include "engine/scene/Object.h"

class Sprite;

// How a creature or a monster looks: one drawing that breathes, hops along and leaps at things. It stands inside
// whoever moves it:
//     <place id="Figure" use="figures/creature"/>
class CreatureFigure : public Component {
   public:
    void wear(int creature);

    bool walks = false;
    void leap();  // forward and back

    void bind(Binder& b) override;
    void tick() override;

   private:
    Ref<Sprite> picture;
    double time = 0, leapLeft = 0;
};
