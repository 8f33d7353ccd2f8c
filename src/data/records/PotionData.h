#pragma once

#include "data/save/Dictionary.h"
#include "data/save/Members.h"

struct PotionData {
    int Week = 0;  // weeks left
    int MaxWeek = 0;

    MEMBERS(Week, MaxWeek);
};

// Potions at work, by the potion's uid
struct PotionList {
    static inline Dictionary<int, PotionData> PotionDataDic;
};
