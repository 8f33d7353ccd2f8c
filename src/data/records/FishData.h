#pragma once

#include "data/Dictionary.h"
#include "data/Members.h"

struct FishData {
    int Num = 0;

    MEMBERS(Num);
};

// Fish held, by uid
struct FishList {
    static inline Dictionary<int, FishData> FishDataDic;
};
