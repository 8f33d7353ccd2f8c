/*
 * Checks the festival calendar at the days where one festival gives way to another or to none, and
 * the texts and ranges that tell when a festival ends. It works on plain dates and needs no game,
 * apart from the text language, which must be set before a date is written out.
 */
#include <gtest/gtest.h>

#include "engine/text/TextLanguage.h"
#include "quests/festivals/EventSchedule.h"

namespace {

using namespace std::chrono;
using namespace EventSchedule;
using enum EventType;

TEST(EventSchedule, ADayHasOneFestivalAtMost) {
    // None is asked like any festival and has to be active on a day without one. The close pairs
    // guard the borders: in 2035, 12 October is still Chuseok and the 13th is already Halloween.
    const std::pair<Date, EventType> cases[]{
        {2026y / 2 / 12, None},      {2026y / 2 / 13, Seolnal},    {2026y / 6 / 16, None},
        {2026y / 7 / 5, Aniver},     {2026y / 12 / 31, Christmas}, {2028y / 10 / 10, Chuseok},
        {2028y / 10 / 11, None},     {2028y / 10 / 13, Halloween}, {2031y / 1 / 15, None},
        {2032y / 9 / 26, Chuseok},   {2035y / 1 / 1, Seolnal},     {2035y / 10 / 12, Chuseok},
        {2035y / 10 / 13, Halloween}};
    for (auto [date, event] : cases) EXPECT_TRUE(IsEventActive(event, date)) << static_cast<int>(event);
}

TEST(EventSchedule, AFestivalKnowsItsEnd) {
    setTextLanguage("KOR");
    EXPECT_EQ(GetEndDateText(Chuseok, 2026y / 9 / 7), "9월 30일");
    // Six days before the date above, Chuseok has no end to show yet, so the text is empty.
    EXPECT_EQ(GetEndDateText(Chuseok, 2026y / 9 / 1), "");
    // The text names 31 October, although the table above has Halloween active from the 13th of
    // that month.
    EXPECT_EQ(GetEndDateText(Chuseok, 2035y / 9 / 1), "10월 31일");
    // 2036 is a leap year, so a period that lasts to the end of February ends on the 29th.
    EXPECT_EQ(GetEndDateText(Seolnal, 2036y / 1 / 1), "2월 29일");
    EXPECT_EQ(GetEndDateText(Halloween, 2026y / 3 / 1), "10월 31일");
    EXPECT_EQ(GetEndDateText(None, 2026y / 3 / 1), "");
    // The range crosses the new year: a day in December and one in January must both find the same
    // period, starting in the earlier year.
    for (Date today : {2026y / 12 / 20, 2027y / 1 / 5})
        EXPECT_EQ(GetAnnualRange(today, December / 15, January / 10), (Period{2026y / 12 / 15, 2027y / 1 / 10}));
}

}  // namespace
