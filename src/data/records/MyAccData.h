#pragma once

#include "data/Dictionary.h"
#include "data/Members.h"

struct MyAccData {
    int Rank = 0;

    MEMBERS(Rank);
};

// Accessories, by uid
struct MyAccList {
    static inline Dictionary<int, MyAccData> MyAccDataDic;
};
