#include "data/texts/Names.h"

#include <algorithm>

#include "data/records/PetData.h"

namespace {

// As some species were called when pets of today came
struct FormerName {
    int species;
    std::string_view name;
    bool operator==(const FormerName&) const = default;
};
constexpr FormerName formerNames[]{{4, "Caniche"},      {17, "Filhote da estrela"}, {17, "Filhote estrela"},
                                   {18, "Gatinho lua"}, {29, "Caniche alado"},      {36, "Caniche nadador"}};

}  // namespace

std::string petName(const PetData& pet) {
    const bool isSpecies = std::ranges::count(TextSetting::QpetInfo.at(pet.Num).Lang.cells, pet.Name) > 0 ||
                           std::ranges::count(formerNames, FormerName{pet.Num, pet.Name}) > 0;
    return isSpecies ? speciesName(pet.Num) : pet.Name;
}
