#pragma once

#include "engine/Component.h"
#include "engine/NotBuilt.h"

// A stray, or a pet that is looked after.
class PetDummy : public Component {
   public:
    void PetFirstSetting(int kind) { NOT_BUILT(); }
};
