/*
 * Tells which festival runs on a date, and from when to when. Lunar holidays have a table row for
 * each known year; the others have one row of month and day that is turned into a period around
 * the date asked about. Where the table has no row for a lunar holiday, wholeSeason gives two
 * whole months instead. Everything is computed from the date passed in, and no state is kept.
 */
#include "quests/festivals/EventSchedule.h"

#include "data/texts/DateWords.h"

namespace EventSchedule {
namespace {

using namespace std::chrono;
using enum EventType;

// The two holidays that follow the moon
constexpr struct {
    EventType type;
    Period period;
} YearSpecificEvents[]{
    {Seolnal, {2026y / 2 / 13, 2026y / 2 / 22}}, {Chuseok, {2026y / 9 / 7, 2026y / 9 / 30}},
    {Seolnal, {2027y / 1 / 31, 2027y / 2 / 14}}, {Chuseok, {2027y / 9 / 8, 2027y / 9 / 22}},
    {Seolnal, {2028y / 1 / 20, 2028y / 2 / 3}},  {Chuseok, {2028y / 9 / 26, 2028y / 10 / 10}},
    {Seolnal, {2029y / 2 / 6, 2029y / 2 / 20}},  {Chuseok, {2029y / 9 / 15, 2029y / 9 / 29}},
    {Seolnal, {2030y / 1 / 27, 2030y / 2 / 10}}, {Chuseok, {2030y / 9 / 5, 2030y / 9 / 19}},
    {Seolnal, {2031y / 1 / 16, 2031y / 1 / 30}}, {Chuseok, {2031y / 9 / 24, 2031y / 10 / 8}},
    {Seolnal, {2032y / 2 / 4, 2032y / 2 / 18}},  {Chuseok, {2032y / 9 / 12, 2032y / 9 / 26}},
    {Seolnal, {2033y / 1 / 24, 2033y / 2 / 7}},  {Chuseok, {2033y / 9 / 1, 2033y / 9 / 15}},
    {Seolnal, {2034y / 2 / 12, 2034y / 2 / 26}}, {Chuseok, {2034y / 9 / 20, 2034y / 10 / 4}},
};

// Rows must not overlap each other or a lunar period: GetCurrentEvent returns the first match, so
// a later row would be hidden on the shared days.
constexpr struct {
    EventType type;
    month_day start, end;
} AnnualEvents[]{
    {Family, May / 1, May / 15},
    {Farm, May / 16, May / 31},
    {Potion, June / 1, June / 15},
    {Aniver, June / 18, July / 5},
    {Summer, July / 6, July / 20},
    {Summer2, August / 1, August / 15},
    {Halloween, October / 13, October / 31},
    {Exam, November / 5, November / 20},
    {Christmas, December / 1, December / 31},
};

// In years that the table doesn't know, a lunar holiday has both months in which it can fall.
std::optional<Period> wholeSeason(EventType type, year year) {
    // The table wins for a year it knows: 15 February 2030 lies outside that year's Seolnal row
    // and gets no season, while the same day in 2035 falls into 1 January to 28 February.
    if (HasYearSpecificEvent(year, type)) return {};
    if (type == Seolnal) return Period{year / January / 1, year / February / last};
    if (type == Chuseok) return Period{year / September / 1, year / October / last};
    return {};
}

}  // namespace

EventType GetCurrentEvent(Date today) {
    for (auto& [type, period] : YearSpecificEvents)
        if (period.holds(today)) return type;
    for (auto& [type, start, end] : AnnualEvents)
        if (GetAnnualRange(today, start, end).holds(today)) return type;
    for (EventType type : {Seolnal, Chuseok})
        if (const auto season = wholeSeason(type, today.year()); season && season->holds(today)) return type;
    return None;
}

// Asked about None, this is true on days without a festival.
bool IsEventActive(EventType type, Date today) { return GetCurrentEvent(today) == type; }

std::optional<Period> TryGetEventRange(EventType type, Date today) {
    for (auto& row : YearSpecificEvents)
        if (row.type == type && row.period.holds(today)) return row.period;
    // Lunar types have no row here, so outside their table period they go on to wholeSeason.
    for (auto& row : AnnualEvents)
        if (row.type == type) return GetAnnualRange(today, row.start, row.end);
    return wholeSeason(type, today.year());
}

std::string GetEndDateText(EventType type, Date today) {
    const auto period = TryGetEventRange(type, today);
    return period ? dateInLabel(period->end.month() / period->end.day()) : "";
}

bool HasYearSpecificEvent(year year, EventType type) {
    return std::ranges::any_of(YearSpecificEvents, [&](auto& row) {
        return row.type == type && (row.period.start.year() == year || row.period.end.year() == year);
    });
}

Period GetAnnualRange(Date today, month_day start, month_day end) {
    const year now = today.year();
    if (start <= end) return {now / start, now / end};
    // For a range from 20 December to 5 January, 3 January 2027 comes before this year's start, so
    // the range began in 2026 and ends on 5 January 2027. March 2027 gets the same range, although
    // it is over by then.
    const year began = today >= now / start ? now : now - years(1);
    return {began / start, (began + years(1)) / end};
}

}  // namespace EventSchedule
