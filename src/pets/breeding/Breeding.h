#pragma once

// Two pets become one: what the child may be like, and what that costs

#include <string>
#include <vector>

#include "figures/drawings/PetDrawing.h"
#include "hub/floor/Rewards.h"

struct PetData;

// One look that the child may have. It wears nothing.
struct PetBreedPreviewItem {
    std::string Kind;
    PetLook look;
};

// Each look once, in an order that is always the same for one pair
std::vector<PetBreedPreviewItem> GenerateAllBreedPreviews(const PetData& dad, const PetData& mom);

std::vector<int> BuildAvailableBuffList(int dadNum, int momNum);  // the species whose gift it may have
int InheritBuffNum(int dadNum, int momNum);

Price BreedCost(int dadRank, int momRank);

std::vector<std::string> possibleParents(int gender);  // by species

// The parents leave, and the weeks until it hatches begin. Says whether it was done.
[[nodiscard]] bool breed(const std::string& dad, const std::string& mom);
