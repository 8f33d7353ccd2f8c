#pragma once

// What the pet shop offers, apart from its screen

#include <span>
#include <string>

#include "hub/floor/Rewards.h"

class ControllCenter;

// A ticket for a pet, with what it can bring
struct PetDraw {
    RewardKind ticket;
    std::span<const int> species;
    std::span<const double> percents;  // by stars
    int firstStar;
};
const PetDraw& petDrawOf(RewardKind ticket);
std::string MakePetProbabilityText(const PetDraw& draw);  // a line for each star

inline constexpr Price todaysAccessoryPrice = Price::gems(200), gemPetPrice = Price::gems(2'000);

void Petmall_TimeCheck();  // a new real day brings a free pet and another accessory
Refusal whyNoFreePet();
Refusal whyNoMorePets();

void addPetOffers(ControllCenter& hub);  // its draws, purchases and free rewards
