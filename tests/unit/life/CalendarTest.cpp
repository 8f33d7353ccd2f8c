#include "GameTest.h"
#include "data/save/DataManager.h"
#include "engine/ui/Canvas.h"
#include "life/Calendar.h"

namespace {

using CalendarTest = GameTest;

TEST_F(CalendarTest, ATurnHasADateInEveryLanguage) {
    const char* dates[]{"2학년 3월 4주",          "2nd Year, Mar week 4", "ชั้นปีที่ 2 มี.ค. สัปดาห์ 4",
                        "Tahun 2, Mar, minggu 4", "2年級 3月 4週",        "2年 3月 4週",
                        "2º ano, Mar, sem. 4",    "2º año, Mar, sem. 4",  "Taon 2 Mar Ika-4 linggo",
                        "Năm 2, Thg 3, tuần 4"};
    for (int lang = 0; lang < 10; ++lang) {
        TextSetting::ChangeLanguage(lang);
        EXPECT_EQ(Calendar::DateCal(59), dates[lang]);
    }
}

TEST_F(CalendarTest, TheHeadUpDisplayTellsWhatTheWeekBrings) {
    enum { Rent = 1, Tuition = 2, Exam = 4, Holiday = 8, University = 16 };
    const std::pair<const char*, int> signs[]{{"Icon_Rent", Rent},
                                              {"Icon_Univ", Tuition},
                                              {"Icon_Exam", Exam},
                                              {"UI_Top_icon_vacation", Holiday},
                                              {"UI_Bot_iconObj4", University}};
    const struct {
        int turn, month, week, season, semester, shown;
    } cases[]{
        {8, 3, 1, 3, 1, University},    {22, 6, 3, 0, 1, University | Exam},
        {23, 6, 4, 0, 1, Rent | Exam},  {31, 8, 4, 0, 1, Rent | Tuition | Holiday},
        {47, 12, 4, 1, 2, Rent | Exam}, {48, 1, 1, 1, 2, Holiday},
    };
    for (auto& [turn, month, week, season, semester, shown] : cases) {
        saved().Characterdata.isDay = turn;
        hub().calendar->isWeekSetting();
        EXPECT_EQ(hub().calendar->isNowMonth, month) << turn;
        EXPECT_EQ(hub().calendar->isNowWeek, week) << turn;
        EXPECT_EQ(hub().calendar->isNowSeason, season) << turn;
        EXPECT_EQ(hub().calendar->isNowSemester, semester) << turn;
        int there = 0;
        for (auto [name, sign] : signs)
            if (layer("hud").find(name)->shownSelf()) there |= sign;
        EXPECT_EQ(there, shown) << turn;
    }
    EXPECT_EQ(hub().calendar->isNowGrade, 2);

    saved().Characterdata.isDay = 22;
    saved().GradeData.ExamFinish[0] = true;
    hub().calendar->isWeekSetting();
    EXPECT_FALSE(layer("hud").find("Icon_Exam")->shownSelf()) << "it has been taken";
}

}  // namespace
