#pragma once

#include "engine/Component.h"
#include "engine/NotBuilt.h"

// The end of a run, and the beginning of the next.
class EndingRank : public Component {
   public:
    void RegSetting(bool ranking) { NOT_BUILT(); }
    Routine GraduationSetting(int step) {
        NOT_BUILT();
        co_return;
    }
    void GoRegScreen() { NOT_BUILT(); }
};
