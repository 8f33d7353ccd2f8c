#pragma once

#include "data/save/Dictionary.h"
#include "data/save/Members.h"

struct InstNPCData {
    int QNum = 0;  // stage, 0 to 2
    bool Accept = false;
    int Ex = 0;  // progress

    MEMBERS(QNum, Accept, Ex);
};

// Requests of the quest board, by number
struct InstNPCList {
    static inline Dictionary<int, InstNPCData> InstNPCDataDic;
};
