#pragma once

#include <vector>

#include "data/save/Members.h"

// Recipes learned and fish caught
struct RecipeData {
    std::vector<int> Get;       // by recipe: 0 unknown, 1 new, 2 seen
    std::vector<int> Get_fish;  // by fish, the same
    int Fishing = 0;            // casts in this run

    MEMBERS(Get, Get_fish, Fishing);
};
