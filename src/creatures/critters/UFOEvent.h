#pragma once

#include "engine/scene/Object.h"

// The saucer that drifts to and fro over the park. A tap drives it away; in the real August it counts, and comes back.
class UFOEvent : public Component {
   public:
    void bind(Binder& b) override;
    void shown() override;

   private:
    Routine patrol();
    Routine vanish();

    Vec2 startPos;
    Running patrolling;
    Ref<class Sprite> _img;
};
