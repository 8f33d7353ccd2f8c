#pragma once

#include <string>

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// A pet that walks with the player.
class isPlayerPet : public Component {
   public:
    std::string Pet_Key;
    int Pet_Num = 0, Pet_Rank = 0;
    Ref<class Patrol2> _patrol;

    void PoolSetting(bool swims) { NOT_BUILT(); }
};
