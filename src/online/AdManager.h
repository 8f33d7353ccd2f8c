#pragma once

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// Rewards of the day.
class AdManager : public Component {
   public:
    void StartSetting() { NOT_BUILT(); }
};
