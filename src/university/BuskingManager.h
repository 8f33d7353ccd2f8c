#pragma once

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// Playing the guitar for passers-by.
class BuskingManager : public Component {
   public:
    // The quick item bar puts the guitar into the player's hands, and takes it away again.
    void open() { NOT_BUILT(); }
    void close() { NOT_BUILT(); }
};
