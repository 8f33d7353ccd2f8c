#pragma once

#include "engine/Component.h"
#include "engine/NotBuilt.h"

// The potions in use.
class PotionControll : public Component {
   public:
    void PotionSetting() { NOT_BUILT(); }
};
