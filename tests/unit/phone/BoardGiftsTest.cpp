/*
 * Checks which gifts the phone's board offers on a date and when a taken gift returns. The first
 * test compares the cards of chosen days, written as one line of ids, and takes one of them. The
 * second sets the saved stamp and flags by hand and lets Notice_TimeCheck decide which flags to
 * clear.
 */
#include <fmt/ranges.h>

#include "GameTest.h"
#include "data/save/DataManager.h"
#include "phone/board/BoardGifts.h"

using namespace std::chrono;

namespace {

using BoardGiftsTest = GameTest;

std::string dailyCards(year_month_day date) {
    std::vector<std::string> cards;
    // Keeps the order of the board, so the comparison covers order as well as choice.
    for (const BoardGift& gift : giftsOnTheBoard(date))
        if (gift.today) cards.emplace_back(gift.id);
    return fmt::to_string(fmt::join(cards, " "));
}

TEST_F(BoardGiftsTest, WeekendsAndFestivalsBringTheirCards) {
    // March 2 is a Monday and March 8 a Sunday, while February 13 is a Friday that has the potion
    // card too. The December and January dates lie just inside and outside the days of XamsObj.
    const std::pair<year_month_day, const char*> days[]{{2026y / 3 / 2, "Attendance"},
                                                        {2026y / 3 / 8, "Attendance TrsNoticePotion"},
                                                        {2026y / 2 / 13, "Attendance TrsNoticePotion TrsHoliDay"},
                                                        {2026y / 9 / 7, "Attendance TrsHoliDay"},
                                                        {2026y / 11 / 5, "Attendance TrsExam"},
                                                        {2026y / 12 / 22, "Attendance"},
                                                        {2026y / 12 / 23, "XamsObj Attendance"},
                                                        {2026y / 12 / 28, "Attendance"},
                                                        {2029y / 1 / 3, "XamsObj Attendance"},
                                                        {2029y / 1 / 4, "Attendance"}};
    for (auto [date, cards] : days) EXPECT_EQ(dailyCards(date), cards);

    // XamsObj stands first that day, so it is the one taken, and the daily attendance card has to
    // stay.
    giftsOnTheBoard(2026y / 12 / 23).front().take();
    EXPECT_EQ(dailyCards(2026y / 12 / 23), "Attendance");
}

TEST_F(BoardGiftsTest, OnlyAnotherDayBringsTheGiftsBack) {
    SettingData& settings = saved().Settingdata;
    // Today's stamp keeps both flags and yesterday's clears both. One that can't be read clears
    // attendance but leaves the holiday gift taken.
    for (auto [stamp, attended, holiday] :
         {std::tuple{stampOf(), true, true}, {stampOf(realTime() - days(1)), false, false}, {"soon", false, true}}) {
        settings.LastTime_Notice = stamp;
        // Set anew in each round, as the check before may have cleared them.
        settings.Save_Attend = settings.Save_Holi = true;
        Notice_TimeCheck();
        EXPECT_EQ(settings.Save_Attend, attended) << stamp;
        EXPECT_EQ(settings.Save_Holi, holiday) << stamp;
    }
}

}  // namespace
