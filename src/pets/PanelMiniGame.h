#pragma once

#include <string>

#include "engine/Component.h"
#include "engine/NotBuilt.h"

// The pet contest.
class PanelMiniGame : public Component {
   public:
    std::string SELECT_PET;

    void SelectPetSetting() { NOT_BUILT(); }
};
