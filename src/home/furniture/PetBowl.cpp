#include "home/furniture/PetBowl.h"

#include "data/save/DataManager.h"
#include "engine/base/NotBuilt.h"

int petFoodRoom() { return saved().Characterdata.PetFoodMax + 10'000; }

void offerPetFood() { NOT_BUILT(); }
