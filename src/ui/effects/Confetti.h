#pragma once

#include <vector>

#include "engine/scene/Object.h"

// Sheets of confetti sway down one after the other, twice, also while game time stands still. They fade on their way,
// so that none lies over a text for long.
class Confetti : public Component {
   public:
    void bind(Binder& b) override;
    void shown() override;
    void tick() override;

   private:
    void scatter();

    std::vector<Ref<class Box>> sheets;
    float age = 0;  // in seconds
};
