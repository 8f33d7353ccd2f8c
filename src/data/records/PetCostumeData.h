#pragma once

#include "data/save/Dictionary.h"
#include "data/save/Members.h"

struct PetCostumeData {
    int Rank = 0;

    MEMBERS(Rank);
};

// Accessories for pets, by uid
struct PetCostumeList {
    static inline Dictionary<int, PetCostumeData> PetCostumeDataDic;
};
