#pragma once

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// A crop plot.
class FarmObj : public Component {
   public:
    int Grow = 0;  // 0 while nothing grows

    void FarmSetting(int seed) { NOT_BUILT(); }  // plants it; the farm's guide goes on after the first one
};
