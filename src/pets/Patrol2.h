#pragma once

#include "engine/Component.h"
#include "engine/NotBuilt.h"

// How a pet spends its time at home.
class Patrol2 : public Component {
   public:
    void StopMotion() { NOT_BUILT(); }
    void FirstMovintSetting() { NOT_BUILT(); }
};
