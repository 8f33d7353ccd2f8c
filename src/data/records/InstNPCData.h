#pragma once

#include "data/save/Dictionary.h"
#include "data/save/Members.h"

struct InstNPCData {
    int QNum = 0;  // the request that is open, 0 to 2, or 3 after the last
    bool Accept = false;
    int Ex = 0;  // progress

    MEMBERS(QNum, Accept, Ex);
};

// Requests of the quest board, by neighbour
struct InstNPCList {
    static inline Dictionary<int, InstNPCData> InstNPCDataDic;
};
