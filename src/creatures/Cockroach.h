#pragma once

#include "engine/scene/Object.h"

// The small critter that runs across the screen about once a minute, whatever stands still meanwhile. Whoever catches
// it may find a gem or a ticket.
class Cockroach : public Component {
   public:
    void CocStartSetting();  // anew, as the cockroach or the puppy of the settings
    void StopSetting();

    void bind(Binder& b) override;

   private:
    Routine MoveAndReturn();
    Routine cross();
    Routine fade();
    void Btn_coc();

    bool puppy = false, canClick = false;
    Ref<class Box> critter;
    Ref<class Image> _img;
};
