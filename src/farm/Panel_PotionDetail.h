/*
 * Declares a scene component with two calls, one taking a mode, each handled by NOT_BUILT.
 */
#pragma once

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// The potions that work now.
class Panel_PotionDetail : public Component {
   public:
    void Btn_DeleteSelectedPotion() { NOT_BUILT(); }
    void PotionDetailFirstSetting(int mode) { NOT_BUILT(); }
};
