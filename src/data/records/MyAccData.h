/*
 * Keeps one program-wide table that gives each accessory uid its rank.
 */
#pragma once

#include "data/save/Dictionary.h"
#include "data/save/Members.h"

struct MyAccData {
    int Rank = 0;

    MEMBERS(Rank);
};

// Accessories, by uid
struct MyAccList {
    static inline Dictionary<int, MyAccData> MyAccDataDic;
};
