#pragma once

#include "engine/Component.h"
#include "engine/NotBuilt.h"

// The kitchens of the farm.
class FarmCombiner : public Component {
   public:
    void FarmCombiFirstSetting(bool second) { NOT_BUILT(); }
};
