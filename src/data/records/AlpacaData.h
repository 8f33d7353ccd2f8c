#pragma once

#include "data/save/Dictionary.h"
#include "data/save/Members.h"

// An alpaca on the merge board
struct AlpacaData {
    int level = 0;
    float posX = 0;
    float posY = 0;
    float posZ = 0;  // unused

    MEMBERS(level, posX, posY, posZ);
};

// By place in the list of the board
struct AlpacaList {
    static inline Dictionary<int, AlpacaData> AlpacaDataDic;
};
