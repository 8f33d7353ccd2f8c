#pragma once

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// The pets that walk with the player and what they wear.
class HomePets : public Component {
   public:
    void PlayerPetSetting() { NOT_BUILT(); }
    void PetCosAddSetting() { NOT_BUILT(); }
    void PetCosAddSetting_score() { NOT_BUILT(); }
};
