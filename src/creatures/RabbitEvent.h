#pragma once

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// The rabbit that runs across the screen on holidays.
class RabbitEvent : public Component {
   public:
    void EventRabbitStartSetting() { NOT_BUILT(); }
};
