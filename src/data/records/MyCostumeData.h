#pragma once

#include "data/Dictionary.h"
#include "data/Members.h"

struct MyCostumeData {
    int Rank = 0;

    MEMBERS(Rank);
};

// Clothes, by uid
struct MyCostumeList {
    static inline Dictionary<int, MyCostumeData> MyCostumeDataDic;
};
