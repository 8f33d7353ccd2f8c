/*
 * Holds the contest's SELECT_PET string, empty until other code sets it.
 */
#pragma once

#include <string>

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// The pet contest.
class PanelMiniGame : public Component {
   public:
    std::string SELECT_PET;

    void SelectPetSetting() { NOT_BUILT(); }
};
