#pragma once

#include "engine/Component.h"
#include "engine/NotBuilt.h"

// The twenty-eight dates.
class LoveDateManager : public Component {
   public:
    static inline int NowLoveDateMode = 0, NowLoveDateMode_index = 0;

    void DateFirstSetting() { NOT_BUILT(); }
    void CorSetting(int row) { NOT_BUILT(); }
    void MemoryCheck(int memory) { NOT_BUILT(); }
};
