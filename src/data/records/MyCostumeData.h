/*
 * Keeps one program-wide table from clothes uid to rank, which starts at 0.
 */
#pragma once

#include "data/save/Dictionary.h"
#include "data/save/Members.h"

struct MyCostumeData {
    int Rank = 0;

    MEMBERS(Rank);
};

// Clothes, by uid
struct MyCostumeList {
    static inline Dictionary<int, MyCostumeData> MyCostumeDataDic;
};
