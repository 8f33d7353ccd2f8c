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
    void Set_Animal() { NOT_BUILT(); }
    void Set_Alpaca() { NOT_BUILT(); }
    void ChickTreeHomeSetting() { NOT_BUILT(); }
    void FarmObjSetting() { NOT_BUILT(); }  // the plots
    void GoMyHome() { NOT_BUILT(); }        // after the letter
};
