#pragma once

#include "engine/scene/Component.h"

// A van that crosses the place to the left for ever.
class CarParcel : public Component {
   public:
    void tick() override;
};
