#pragma once

#include "farm/place/Roamer.h"

// A fish of the pond, which bobs where it rests.
class AutoAction_Fish : public Roamer {
   public:
    void ImageSetting(int fish);

    void created() override;
    void tick() override;

   private:
    void step(Vec2) override { floats = false; }
    void rest() override { floats = true; }

    bool floats = true;
    float floatTime = 0;
};
