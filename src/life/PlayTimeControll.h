#pragma once

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// The real clock: cooldowns, the day that passed, the date.
class PlayTimeControll : public Component {
   public:
    int daysPassed = 0;

    void SaveCurrentTime() { NOT_BUILT(); }
    void ClampAllTimersOnce() { NOT_BUILT(); }
    static bool NetworkCheck();
};
