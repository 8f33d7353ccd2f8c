#pragma once

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// The chicken farm.
class Tutorial1 : public Component {
   public:
    bool _nowplay = false;  // eggs are being collected

    void DogCheck() { NOT_BUILT(); }
    void FarmSetting() { NOT_BUILT(); }
    void EggGetFirstSetting() { NOT_BUILT(); }
    Routine Cor_Farm(int step) {
        NOT_BUILT();
        co_return;
    }
};
