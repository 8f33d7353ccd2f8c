#pragma once

#include "engine/Component.h"
#include "engine/NotBuilt.h"

// Rewards of the day.
class AdManager : public Component {
   public:
    void StartSetting() { NOT_BUILT(); }
};
