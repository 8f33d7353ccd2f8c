#pragma once

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// The twenty-eight dates: four with each of the friends 6 to 12.
class LoveDateManager : public Component {
   public:
    static inline int NowLoveDateMode = 0, NowLoveDateMode_index = 0;
    static inline bool _loveSunFail = false;  // the last answer was the right one

    void DateFirstSetting() { NOT_BUILT(); }
    Routine Cor_Date(int partner, int date, int step) {
        NOT_BUILT();
        co_return;
    }
    RoutineOf<bool> ask();  // the question of this date; tells whether the answer was right
    void MemoryCheck(int memory) { NOT_BUILT(); }

    void created() override;
    void FinishObjReset() { NOT_BUILT(); }  // puts back what a date has changed
};
