/*
 * Gives the real date by the clock of Playtime_, and compares saved stamps with it. checkDay()
 * goes by calendar dates, not by hours passed, so two minutes across midnight make a new day.
 * newDay() builds on it and renews the stamp.
 */
#include "hub/floor/Day.h"

#include <fmt/chrono.h>

#include <iomanip>
#include <sstream>

#include "engine/base/Log.h"
#include "hub/ControllCenter.h"
#include "life/Calendar.h"
#include "life/clock/PlayTimeControll.h"

using namespace std::chrono;

namespace {

year_month_day dateOf(RealTime time) { return year_month_day(floor<days>(time)); }

}  // namespace

RealTime realTime() { return hub().Playtime_->now(); }
year_month_day realDate() { return dateOf(realTime()); }
int realMonth() { return static_cast<int>(static_cast<unsigned>(realDate().month())); }
// Sunday is 0 here, which is why realWeekend() tests it apart from Friday and Saturday.
int realWeekday() { return static_cast<int>(weekday(floor<days>(realTime())).c_encoding()); }

bool realWeekend(int week) {
    constexpr int sunday = 0, friday = 5;
    return (realWeekday() >= friday || realWeekday() == sunday) && Calendar::GetWeekOfMonth(realDate()) == week;
}

bool online() { return PlayTimeControll::NetworkCheck(); }

std::string stampOf(RealTime time) {
    // The count is local time already, so it is written as if it were UTC; a zone applied here
    // would shift it twice. readStamp() uses timegm for the same reason.
    return fmt::format("{:%Y-%m-%d %H:%M:%S}", fmt::gmtime(time.time_since_epoch().count()));
}

std::optional<RealTime> readStamp(const std::string& stamp) {
    std::istringstream text(stamp);
    std::tm parts{};
    text >> std::get_time(&parts, "%Y-%m-%d %H:%M:%S");
    if (!text || parts.tm_mday == 0) return {};
    return RealTime(std::chrono::seconds(timegm(&parts)));
}

DayCheck checkDay(const std::string& stamp) {
    // This comes before the network test, so a first day begins offline too.
    if (stamp.empty()) return DayCheck::First;
    if (!online()) return DayCheck::Offline;
    if (const auto time = readStamp(stamp)) return dateOf(*time) == realDate() ? DayCheck::Same : DayCheck::New;
    logError("저장된 시간을 파싱할 수 없습니다. " + stamp);
    return DayCheck::Unreadable;
}

bool newDay(std::string& stamp) {
    const DayCheck day = checkDay(stamp);
    // An unreadable stamp counts as a new day and is replaced.
    if (day == DayCheck::Same || day == DayCheck::Offline) return false;
    stamp = stampOf();
    return true;
}

bool inOtherMonth(const std::string& stamp) {
    const auto time = readStamp(stamp);
    // The year belongs to it: March of two different years differs.
    const auto month = [](year_month_day date) { return date.year() / date.month(); };
    return time && month(dateOf(*time)) != month(realDate());
}
