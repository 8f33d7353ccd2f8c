/*
 * Declares a scene component with two argument-free calls, each handled by NOT_BUILT.
 */
#pragma once

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// Alpacas that merge.
class MergeManager : public Component {
   public:
    void LoadAlpaca() { NOT_BUILT(); }
    void SaveAlpaca() { NOT_BUILT(); }
};
