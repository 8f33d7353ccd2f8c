#pragma once

#include "engine/Component.h"

// A van that crosses the place to the left for ever.
class CarParcel : public Component {
   public:
    void tick() override;
};
