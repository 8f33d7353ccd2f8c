#pragma once

#include "engine/Component.h"
#include "engine/NotBuilt.h"

// Fullness, fun, hygiene and energy, as the head-up display shows them.
class NeedBars : public Component {
   public:
    float isHungryMAX = 100, isFunMAX = 100, isCleanMAX = 100, isEnergyMAX = 1000;

    void StatuPlusSetting(int need, float plus) { NOT_BUILT(); }  // 0 fullness, 1 fun, 2 hygiene, 3 energy
    void StatuPlusSetting2(float plus) { NOT_BUILT(); }           // energy, without a word
    void EnergySetting() { NOT_BUILT(); }
    void isStateBarSetting() { NOT_BUILT(); }
};
