#pragma once

#include "data/Dictionary.h"
#include "data/Members.h"

struct PotionData {
    int Week = 0;  // weeks left
    int MaxWeek = 0;

    MEMBERS(Week, MaxWeek);
};

// Potions at work, by the potion's uid
struct PotionList {
    static inline Dictionary<int, PotionData> PotionDataDic;
};
