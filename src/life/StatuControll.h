#pragma once

#include "engine/Component.h"
#include "engine/NotBuilt.h"

// Activities, and the sleep that ends a week.
class StatuControll : public Component {
   public:
    int _foodNum = 0;  // the dish that the bird would like

    Routine State_Sleep() {
        NOT_BUILT();
        co_return;
    }
};
