#pragma once

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// Playing the guitar for passers-by.
class BuskingManager : public Component {
   public:
    void toggle() { NOT_BUILT(); }
};
