#pragma once

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// The potions in use.
class PotionControll : public Component {
   public:
    void PotionSetting() { NOT_BUILT(); }
};
