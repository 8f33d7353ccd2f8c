#pragma once

#include "engine/Component.h"
#include "engine/NotBuilt.h"

// The week, month and school year that follow from the turn counter, and what they change on the screen.
class Calendar : public Component {
   public:
    int isNowYear = 1, isNowMonth = 3, isNowWeek = 1, isNowGrade = 1, isNowDay = 0, isNowSemester = 1, isNowSeason = 0;

    void isWeekSetting() { NOT_BUILT(); }
    void WeekTextsetting() { NOT_BUILT(); }
    void VacationCheck() { NOT_BUILT(); }
    void VacationIconSetting() { NOT_BUILT(); }
    void EveryDayCheck() { NOT_BUILT(); }
    void HollidaySetting() { NOT_BUILT(); }
};
