#pragma once

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// A creature that wanders about.
class CretureMotion : public Component {
   public:
    void PoolSetting(bool swims) { NOT_BUILT(); }
    int UID = 0, Acc = 0;
    void FirstSetting() { NOT_BUILT(); }
};
