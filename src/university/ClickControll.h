#pragma once

#include "engine/Component.h"
#include "engine/NotBuilt.h"

// The tap game.
class ClickControll : public Component {
   public:
    void ClickerFinish() { NOT_BUILT(); }
};
