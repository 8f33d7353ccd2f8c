/*
 * Keeps one program-wide table that holds a number for each uid.
 */
#pragma once

#include "data/save/Dictionary.h"
#include "data/save/Members.h"

struct FishData {
    int Num = 0;

    MEMBERS(Num);
};

// Fish held, by uid
struct FishList {
    static inline Dictionary<int, FishData> FishDataDic;
};
