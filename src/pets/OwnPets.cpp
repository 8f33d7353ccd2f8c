/*
 * Finds the pets that are free and removes a pet for good, working on the saved pets and the lists
 * that name them by code.
 */
#include "pets/OwnPets.h"

#include "data/records/PetData.h"
#include "data/save/DataManager.h"
#include "home/HomePets.h"
#include "pets/PetGroups.h"

bool isAtPetCentre(const std::string& pet) { return std::ranges::count(saved().StatData.PetCenterPet, pet) > 0; }

std::vector<std::string> idlePets() {
    std::vector<std::string> codes;
    for (const auto& [code, pet] : PetList::PetDataDic)
        if (!HomePets::inUse(code) && !isAtPetCentre(code)) codes.push_back(code);
    return codes;
}

void partWith(const std::string& pet) {
    // Forgotten first, so that no preset names a pet that is gone.
    PetGroups::forget(pet);
    change(PetList::PetDataDic).erase(pet);
}
