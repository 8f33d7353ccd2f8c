#pragma once

#include "engine/Component.h"
#include "engine/NotBuilt.h"

// Alpacas that merge.
class MergeManager : public Component {
   public:
    void LoadAlpaca() { NOT_BUILT(); }
    void SaveAlpaca() { NOT_BUILT(); }
};
