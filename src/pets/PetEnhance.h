#pragma once

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// Raising the stars of a pet.
class PetEnhance : public Component {
   public:
    void GoEnhance() { NOT_BUILT(); }
    void Enhance_FirstSetting() { NOT_BUILT(); }  // for the pet that the inventory shows
};
