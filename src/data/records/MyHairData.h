#pragma once

#include "data/save/Dictionary.h"
#include "data/save/Members.h"

struct MyHairData {
    int Rank = 0;
    int Color = 0;

    MEMBERS(Rank, Color);
};

// Hairstyles, by uid
struct MyHairList {
    static inline Dictionary<int, MyHairData> MyHairDataDic;
};
