#pragma once

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// The fishing game.
class FishingManager : public Component {
   public:
    void open() { NOT_BUILT(); }  // the line is out, and its energy is paid
};
