#pragma once

#include <chrono>
#include <string>

#include "data/tables/Year.h"
#include "engine/scene/Component.h"

// A turn is a week. The turn counter of the saved game tells the date, and the date tells what is due and what is open.
class Calendar : public Component {
   public:
    int isNowYear = 0, isNowGrade = 1, isNowMonth = Month::March, isNowWeek = 1;  // the first school year is year 0
    int isNowSeason = Season::Spring;
    int isNowSemester = 1;

    void isWeekSetting();             // after every change of the turn counter
    void WeekTextsetting();           // the date alone
    void WeekTextsetting2(int turn);  // shows another date for a while
    static std::string DateCal(int turn);
    static int GetWeekOfMonth(std::chrono::year_month_day date);  // of the real month; weeks begin on Monday

    bool vacation() const { return isVacationMonth(isNowMonth); }
    bool examWeek() const { return isExamMonth(isNowMonth) && isNowWeek == lastWeekOfMonth; }
    bool examFinished() const;  // of this semester
    void VacationIconSetting();
    void VacationCheck();  // asks for the plans when a vacation begins

    void EveryDayCheck();        // the dot of the campus board
    int everydayCheckYear = -1;  // in which its notice of March was last read
    void HollidaySetting();      // the rabbit of today's real holiday

    void created() override;
    void languageChanged() override { WeekTextsetting(); }

   private:
    void showDue();
    void tellWhatIsDue();

    Ref<class Text> TextisWeek;
    Ref<class Image> Icon_Season, UI_Top_icon_vacation_img;
    Ref<Object> Icon_Rent, Icon_Univ, Icon_Exam, text_Fee, text_ExamDue, UI_Top_icon_vacation, UI_Bot_iconX1_5;
};
