#pragma once

#include "engine/Component.h"
#include "engine/NotBuilt.h"

// The bar of things that the player can use at once.
class WeaponItemSetting : public Component {
   public:
    void WeaponListSetting() { NOT_BUILT(); }
    void BtnItem(int item) { NOT_BUILT(); }
};
