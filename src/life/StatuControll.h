#pragma once

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// Activities, and the sleep that ends a week.
class StatuControll : public Component {
   public:
    int _foodNum = 0;  // the dish that the bird would like

    Routine State_Sleep() {
        NOT_BUILT();
        co_return;
    }
};
