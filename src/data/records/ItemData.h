#pragma once

#include "data/save/Dictionary.h"
#include "data/save/Members.h"

struct ItemData {
    int Num = 0;  // of farm animals: the weeks that they stay
    int Acc = 0;  // worn by a creature

    MEMBERS(Num, Acc);
};

// By uid
struct ItemList {
    static inline Dictionary<int, ItemData> ItemDataDic;
};
