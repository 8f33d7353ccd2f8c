#pragma once

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// The bar of things that the player can use at once.
class WeaponItemSetting : public Component {
   public:
    void WeaponListSetting() { NOT_BUILT(); }
    void BtnItem(int item) { NOT_BUILT(); }
};
