#pragma once

#include "data/Dictionary.h"
#include "data/Members.h"

struct MyHairData {
    int Rank = 0;
    int Color = 0;

    MEMBERS(Rank, Color);
};

// Hairstyles, by uid
struct MyHairList {
    static inline Dictionary<int, MyHairData> MyHairDataDic;
};
