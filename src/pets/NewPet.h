#pragma once

// How a pet comes to the player. Features give it as a reward; this is what happens then.

#include <array>
#include <string>

#include "data/records/PetData.h"

// Chances in per cent: of one to five stars, and of three to five in the special draws
inline constexpr std::array kkk{53.0, 43.0, 3.0, 0.8, 0.2};
inline constexpr std::array ddd{85.0, 13.0, 2.0};

int drawPetRank();
int drawSpecialPetRank();

constexpr bool isSuperPet(int number) { return number >= 25 && number <= 31; }

PetData& adoptPet(int row, int rank);  // of the pet table; throws for a row that it hasn't
PetData& hatchPet(int number);         // the one that was bred; the next can be bred now

std::string GenerateUniquePetCode();
std::string GeneratePassword(int length);  // digits and small letters
