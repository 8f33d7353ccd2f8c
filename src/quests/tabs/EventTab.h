#pragma once

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// The quest window's tab of all that lasts for a while
class EventTab : public Component {
   public:
    // The season's and the weekday's panel, the box of new costumes, the two streaks, and the creature of the month
    void shown() override { NOT_BUILT(); }
};
