#pragma once

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// How a pet spends its time at home.
class Patrol2 : public Component {
   public:
    bool _nowEat = false, _nowPlay = false;

    void waitForPlayer() { NOT_BUILT(); }  // who comes to play
    void MotionChange(int idle, bool down) { NOT_BUILT(); }
    void StopMotion() { NOT_BUILT(); }
    void FirstMovintSetting() { NOT_BUILT(); }
};
