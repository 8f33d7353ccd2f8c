#pragma once

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// A ghost of the real September. It floats where it was put, and counts when it is tapped.
class EventGhost : public Component {
   public:
    void haunt() { NOT_BUILT(); }
};
