#pragma once

#include "engine/Component.h"
#include "engine/NotBuilt.h"

// A creature that wanders about.
class CretureMotion : public Component {
   public:
    void PoolSetting(bool swims) { NOT_BUILT(); }
};
