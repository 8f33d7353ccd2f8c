#pragma once

// A pet gains a star when others with as many stars as it has are given for it.

#include <string>
#include <vector>

struct PetData;

int petsForNextStar(const PetData& pet);
std::vector<std::string> whoCanBeGivenFor(const PetData& pet);  // no favourites, and none that is busy

[[nodiscard]] bool EnhancePetSetting(PetData& pet, const std::vector<std::string>& given);  // says whether it was done
