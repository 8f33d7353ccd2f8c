/*
 * Lists the pets that can be given for a star and makes the exchange, with each check done before
 * the first change.
 */
#include "pets/raising/Enhancement.h"

#include "data/records/PetData.h"
#include "data/save/DataManager.h"
#include "pets/OwnPets.h"

int petsForNextStar(const PetData& pet) { return pet.Rank + 1; }

std::vector<std::string> whoCanBeGivenFor(const PetData& pet) {
    std::vector<std::string> codes = idlePets();
    std::erase_if(codes, [&pet](const std::string& code) {
        const PetData& other = PetList::PetDataDic[code];
        return &other == &pet || other.Rank != pet.Rank || other.SP;
    });
    return codes;
}

bool EnhancePetSetting(PetData& pet, const std::vector<std::string>& given) {
    const auto isGiven = [&given](const std::string& code) { return std::ranges::count(given, code) > 0; };
    const int needed = petsForNextStar(pet);
    if (pet.Rank >= mostStars || std::ssize(given) != needed) return false;
    // Candidates are counted, not codes, so a duplicate fails: the same code twice matches one
    // candidate where two are needed.
    if (std::ranges::count_if(whoCanBeGivenFor(pet), isGiven) != needed) return false;
    ++pet.Rank;
    for (const std::string& code : given) partWith(code);
    return true;
}
