#pragma once

#include "engine/Component.h"
#include "engine/NotBuilt.h"

// What the player wears, and the bonuses of it.
class PlayerOutfit : public Component {
   public:
    void PlayerCostumeSetting() { NOT_BUILT(); }
    static int HairOriginNumer(int id) {
        NOT_BUILT();
        return 0;
    }
};
