#pragma once

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// Foods and tools that the player carries.
class Pantry : public Component {
   public:
    void GetFood(int kind) { NOT_BUILT(); }
    int GetRandomFood() {
        NOT_BUILT();
        return 0;
    }
    int GetRandomRecipe() {
        NOT_BUILT();
        return 0;
    }
    int GetHandTool() {
        NOT_BUILT();
        return 0;
    }
    void ItemUse(int id) { NOT_BUILT(); }
    void UsePotionItem(int use, int id) { NOT_BUILT(); }
    void PotionSlotSetting() { NOT_BUILT(); }
    static int GetRandomAlpaca_Promo() {
        NOT_BUILT();
        return 0;
    }
};
