#pragma once

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// The tap game.
class ClickControll : public Component {
   public:
    void ClickerFinish() { NOT_BUILT(); }
    void ClickerFirstSetting(int item, int count) { NOT_BUILT(); }  // the gym's ticket, or the library's
};
