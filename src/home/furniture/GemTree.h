#pragma once

#include "engine/scene/Object.h"

// The tree in every garden. It ripens by the real clock, and drops its gems by itself when nobody taps it.
class GemTree : public Component {
   public:
    void CheckTree();  // harvests, or tells how long it takes

    void bind(Binder& b) override;
    void shown() override { start(AutoHarvestCheck()); }

   private:
    Routine AutoHarvestCheck();
    void showRipeness();

    Ref<class Sprite> myImg;
};
