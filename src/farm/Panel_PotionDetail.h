#pragma once

#include "engine/Component.h"
#include "engine/NotBuilt.h"

// The potions that work now.
class Panel_PotionDetail : public Component {
   public:
    void Btn_DeleteSelectedPotion() { NOT_BUILT(); }
};
