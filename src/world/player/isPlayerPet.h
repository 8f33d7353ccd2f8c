#pragma once

#include <string>

#include "figures/PetFigure.h"

// A pet of the player's that walks at home or in the park. Some kinds earn money while there is food in the bowl.
class isPlayerPet : public PetFigure {
   public:
    std::string Pet_Key;
    bool NoEat = false;  // away from home its walks lead to no bowl
    Ref<class Patrol2> _patrol;

    // It looks as its record says. The first time, its walks and its earnings begin.
    void PetFirstSetting(const std::string& key);

   private:
    void InvokeSecPet();

    int sec = 1;  // towards its next earning; the first second counts at once
};

int earningsOfPet(int species, int rank);  // every ten seconds
