/*
 * Holds the cost of breeding, 0 until other code sets it.
 */
#pragma once

#include "engine/scene/Component.h"

// Breeding.
class BrideControll : public Component {
   public:
    int cost = 0;
};
