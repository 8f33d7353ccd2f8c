#pragma once

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"
#include "figures/PathFinder.h"

// A monster that laughs when it is hit, and goes.
class Monster : public Component {
   public:
    int _otherUse = 0;  // 0 leaves what is usual, 1 and 2 what the caves are known for
    bool isStop = false, _deadHandled = false;

    Routine MovePath2(Cell target) {
        NOT_BUILT();
        co_return;
    }
};
