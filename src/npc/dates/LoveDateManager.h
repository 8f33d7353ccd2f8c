#pragma once

#include <optional>

#include "engine/scene/Component.h"
#include "npc/dates/Date.h"

// Directs the twenty-eight dates: four with each of the seven friends. A date saves nothing before its end.
class LoveDateManager : public Component {
   public:
    static inline int NowLoveDateMode = 0, NowLoveDateMode_index = 0;  // with whom, or 0, and which
    static inline bool _loveSunFail = false;                           // the last answer was the right one

    static bool underWay() { return NowLoveDateMode != 0; }  // from the tap in the chat to the way home
    static void forget() { NowLoveDateMode = NowLoveDateMode_index = 0; }

    void DateFirstSetting();  // when its place is shown, behind the black screen
    void MemoryCheck(int memory);
    void FinishObjReset();  // puts back what a date has changed

    void created() override { forget(); }

   private:
    Routine Cor_Date(const struct Romance& romance, int index);
    void Date_finish(int memory);

    std::optional<Date> date;
};
