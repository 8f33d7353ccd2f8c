#pragma once

#include "data/save/Dictionary.h"
#include "data/save/Members.h"

struct MyHairData {
    int Rank = 0;
    int Color = 0;  // the hairstyle whose colour it has, itself at first

    MEMBERS(Rank, Color);
};

// Hairstyles, by uid
struct MyHairList {
    static inline Dictionary<int, MyHairData> MyHairDataDic;
};
