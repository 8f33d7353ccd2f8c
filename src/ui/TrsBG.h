#pragma once

#include "engine/Component.h"
#include "engine/NotBuilt.h"

// Shared panels, which are made when they are first needed.
class TrsBG : public Component {
   public:
    void TrsBGFirstSetting(int panel) { NOT_BUILT(); }
};
