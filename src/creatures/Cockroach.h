#pragma once

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// The small critter that runs across the screen.
class Cockroach : public Component {
   public:
    void CocStartSetting() { NOT_BUILT(); }
    void StopSetting() { NOT_BUILT(); }
};
