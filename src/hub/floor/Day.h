#pragma once

// The real date, and what begins anew with it. It is the web's, in the player's time zone, and not the game's calendar.

#include <chrono>
#include <optional>
#include <string>

using RealTime = std::chrono::local_seconds;

RealTime realTime();
std::chrono::year_month_day realDate();
int realMonth();             // 1 to 12
int realWeekday();           // 0 Sunday to 6 Saturday
bool realWeekend(int week);  // from Friday to Sunday of this week of the month

bool online();  // as the device says; nothing is sent

// A stamp is a saved time: "2026-03-02 09:00:00"
std::string stampOf(RealTime time = realTime());
std::optional<RealTime> readStamp(const std::string& stamp);

// Without a network the day does not pass. A clock that was set back brings a new one, too.
enum class DayCheck { First, Same, New, Offline, Unreadable };
DayCheck checkDay(const std::string& stamp);

// All that most features need: says whether their day begins anew, and has stamped it then.
//     if (newDay(change(saved().Settingdata).LastTime_Itemmall)) drawTodaysItems();
[[nodiscard]] bool newDay(std::string& stamp);

bool inOtherMonth(const std::string& stamp);  // of a stamp that can be read; ask before it is renewed
