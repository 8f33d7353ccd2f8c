#pragma once

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// The kitchens of the farm.
class FarmCombiner : public Component {
   public:
    void FarmCombiFirstSetting(bool second) { NOT_BUILT(); }
};
