#include "data/texts/Names.h"

#include <algorithm>

#include "data/records/PetData.h"

std::string petName(const PetData& pet) {
    const std::string& name = pet.Name;
    return std::ranges::count(TextSetting::QpetInfo.at(pet.Num).Lang.cells, name) > 0 ? speciesName(pet.Num) : name;
}
