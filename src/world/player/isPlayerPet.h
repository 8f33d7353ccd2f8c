#pragma once

#include <string>

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"
#include "figures/Feeling.h"

// A pet that walks with the player.
class isPlayerPet : public Component {
   public:
    std::string Pet_Key;
    int Pet_Num = 0, Pet_Rank = 0;
    bool NoEat = false;  // away from home its walks lead to no bowl
    Ref<class Patrol2> _patrol;

    void PetFirstSetting(const std::string& key) {
        Pet_Key = key;
        NOT_BUILT();  // its picture, its number and rank, and its walks
    }
    void PetAccSetting(int accessory) { NOT_BUILT(); }
    void EmotionSetting(Feeling feeling) { NOT_BUILT(); }
    void EmotionOff() { NOT_BUILT(); }
    void PoolSetting(bool swims) { NOT_BUILT(); }
};
