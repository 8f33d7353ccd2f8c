#pragma once

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// How a pet spends its time at home.
class Patrol2 : public Component {
   public:
    void StopMotion() { NOT_BUILT(); }
    void FirstMovintSetting() { NOT_BUILT(); }
};
