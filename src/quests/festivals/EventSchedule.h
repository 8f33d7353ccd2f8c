#pragma once

#include <chrono>
#include <optional>
#include <string>

#include "hub/floor/Day.h"

// The festivals of the real year. At most one runs on any day.
enum class EventType {
    None,
    Chuseok,
    Halloween,
    Exam,
    Christmas,
    Seolnal,
    Family,
    Farm,
    Potion,
    Aniver,
    Summer,
    Summer2
};

namespace EventSchedule {

using Date = std::chrono::year_month_day;

struct Period {
    Date start, end;  // both belong to it

    bool holds(Date date) const { return start <= date && date <= end; }
    bool operator==(const Period&) const = default;
};

EventType GetCurrentEvent(Date today = realDate());
bool IsEventActive(EventType type, Date today = realDate());

// Of those with fixed dates this year's, whenever one asks; of the lunar holidays only the one that runs.
std::optional<Period> TryGetEventRange(EventType type, Date today = realDate());
std::string GetEndDateText(EventType type, Date today = realDate());  // 30 Sep, or nothing

bool HasYearSpecificEvent(std::chrono::year year, EventType type);
Period GetAnnualRange(Date today, std::chrono::month_day start, std::chrono::month_day end);  // may cross New Year

}  // namespace EventSchedule
