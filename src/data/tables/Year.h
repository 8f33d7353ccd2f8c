#pragma once

// The year of the game: twelve months of four weeks. A turn is a week, and they are counted from January.

// Those of the real calendar, too
namespace Month {
inline constexpr int January = 1, February = 2, March = 3, April = 4, May = 5, June = 6;
inline constexpr int July = 7, August = 8, September = 9, October = 10, November = 11, December = 12;
}  // namespace Month

inline constexpr int weeksOfMonth = 4, weeksOfYear = 48;
inline constexpr int lastWeekOfMonth = weeksOfMonth;  // the bills fall due, and so do the exams
inline constexpr int firstTurn = 8, lastTurn = 191;   // of a run: from March to the fourth December

constexpr bool semesterBegins(int month) { return month == Month::March || month == Month::September; }
constexpr bool isExamMonth(int month) { return month == Month::June || month == Month::December; }
constexpr bool vacationBegins(int month) { return month == Month::January || month == Month::July; }
constexpr bool isTuitionMonth(int month) { return month == Month::February || month == Month::August; }
constexpr bool isVacationMonth(int month) { return vacationBegins(month) || isTuitionMonth(month); }

// The numbers are those of the seasons' pictures.
namespace Season {
inline constexpr int Summer = 0, Winter = 1, Autumn = 2, Spring = 3;
}

constexpr int seasonOf(int month) {
    constexpr int seasons[]{Season::Winter, Season::Spring, Season::Summer, Season::Autumn};
    return seasons[month % 12 / 3];
}

// How the player spends one: CharacterData::isVacation
namespace Vacation {
inline constexpr int Work = 0, Farm = 1, Rest = 2;
}
