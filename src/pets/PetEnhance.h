#pragma once

#include "engine/Component.h"
#include "engine/NotBuilt.h"

// Raising the stars of a pet.
class PetEnhance : public Component {
   public:
    void GoEnhance() { NOT_BUILT(); }
};
