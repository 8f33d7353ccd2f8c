#pragma once

#include "engine/Component.h"
#include "engine/NotBuilt.h"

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
