#pragma once

#include "data/Dictionary.h"
#include "data/Members.h"

struct PetCostumeData {
    int Rank = 0;

    MEMBERS(Rank);
};

// Accessories for pets, by uid
struct PetCostumeList {
    static inline Dictionary<int, PetCostumeData> PetCostumeDataDic;
};
