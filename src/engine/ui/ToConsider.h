#pragma once

#include "engine/scene/Component.h"

// What asks something. It takes no answer from a finger that was there before it, and can't have read it yet.
class ToConsider final : public Component {
   public:
    bool forGood = false;  // its answer can't be taken back, so a finger that just taps on never gives it
};
