#pragma once

#include "engine/scene/Component.h"

// What the player wears, and what that adds to the needs: as much as its ranks.
class PlayerOutfit : public Component {
   public:
    static int isHungryPlus();
    static int isFunPlus();
    static int isCleanPlus();

    void PlayerCostumeSetting();

    static int HairOriginNumer(int id);  // the hair of which this one is a colour
};
