#pragma once

#include <string>

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// The inventory: clothes, pets and things.
class NewCosInven : public Component {
   public:
    std::string PetNameEditTargetKey, NowGetNum_pet;  // the pet that gets a name, and the one that is looked at

    void open(int panel) { NOT_BUILT(); }  // costumes, pets or items, at their first tab

    void Panel_Exit() { NOT_BUILT(); }
    void Btn_DeleteItem1() { NOT_BUILT(); }
    void Btn_DeletePet_1() { NOT_BUILT(); }
    void RefreshPetNameOnly(std::string petKey) { NOT_BUILT(); }
    void RebuildInventory() { NOT_BUILT(); }
    void RefreshPetAfterEnhancement(std::string petKey) { NOT_BUILT(); }
    void RefreshPetCostumeWearUI() { NOT_BUILT(); }
    void RefreshPresetPetListSortedOnExit() { NOT_BUILT(); }
};
