#pragma once

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// A shift at work.
class AlbaControll : public Component {
   public:
    static inline int realMonth = 0;

    Routine AlbaCor() {
        NOT_BUILT();
        co_return;
    }
    Routine AlbaFinish() {
        NOT_BUILT();
        co_return;
    }
    Routine AlbaFinish1_1() {
        NOT_BUILT();
        co_return;
    }
    void MessageTutoSetting2go() { NOT_BUILT(); }
};
