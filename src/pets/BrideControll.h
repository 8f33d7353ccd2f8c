#pragma once

#include "engine/Component.h"

// Breeding.
class BrideControll : public Component {
   public:
    int cost = 0;
};
