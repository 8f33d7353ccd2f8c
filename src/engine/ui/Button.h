#pragma once

#include "engine/world/Tappable.h"

class Box;

// Something of the interface that a finger can press. Whether it is shown, whether it reacts and whether a finger
// reaches it (the attribute "taps") are three things.
class Button : public Tappable {
   public:
    void enable(bool on);
    bool enabled() const { return reacts; }

    void press(bool down);
    void hidden() override;

   private:
    Routine sinkTo(float depth, double seconds);
    void sink(float depth);

    bool reacts = true;
    Running sinking;
};
