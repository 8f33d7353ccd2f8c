#pragma once

#include <string>
#include <vector>

#include "engine/scene/Component.h"

// The pets that walk with the player and what they wear.
class HomePets : public Component {
   public:
    // Every pet that is taken along gets a figure in the room, all others lose theirs, and the bonuses follow.
    void PlayerPetSetting();
    void PetCostumeResetting(const std::string& pet);  // its figure wears what its record says

    static bool inUse(const std::string& pet);  // at home, at work or in class

    // Accessories, each once: those of all pets, and those of the pets in use
    static std::vector<int> PetCostumeStringList();
    static std::vector<int> PetCostumeEnergyList();
};
