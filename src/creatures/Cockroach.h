#pragma once

#include "engine/Component.h"
#include "engine/NotBuilt.h"

// The small critter that runs across the screen.
class Cockroach : public Component {
   public:
    void CocStartSetting() { NOT_BUILT(); }
    void StopSetting() { NOT_BUILT(); }
};
