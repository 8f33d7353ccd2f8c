/*
 * Tells the system's time until set() is called, and from then on a time that moves with the
 * scene's clock. uptime() changes its source in the same way.
 */
#include "engine/platform/WallClock.h"

#include <ctime>

#include "engine/scene/Scene.h"

using namespace std::chrono;

namespace {
WallClock* current = nullptr;
}

WallClock& wallClock() { return *current; }

WallClock::WallClock() { current = this; }
WallClock::~WallClock() { current = nullptr; }

WallClock::Time WallClock::now() const {
    if (!start) return system_clock::now();
    // Set to 9:00 when real() was 10, it shows 9:00:15 when real() is 25.
    return *start + duration_cast<system_clock::duration>(duration<double>(scene().clock.real() - setAt));
}

std::chrono::seconds WallClock::uptime() const {
    if (start) return slept + std::chrono::seconds(static_cast<long>(scene().clock.real()));
    timespec time{};
    clock_gettime(CLOCK_BOOTTIME, &time);
    return std::chrono::seconds(time.tv_sec);
}

local_seconds WallClock::local() const { return local(system_clock::to_time_t(now())); }

local_seconds WallClock::local(std::time_t time) {
    std::tm parts{};
    localtime_r(&time, &parts);
    return local_seconds(std::chrono::seconds(time + parts.tm_gmtoff));
}

void WallClock::set(local_seconds time) {
    std::time_t shown = time.time_since_epoch().count();
    std::tm parts{};
    // gmtime_r() only splits the time into its fields; mktime() then reads them as local time, and
    // -1 lets it find out about summer time.
    gmtime_r(&shown, &parts);
    parts.tm_isdst = -1;
    start = system_clock::from_time_t(std::mktime(&parts));
    setAt = scene().clock.real();
}

void WallClock::sleep(std::chrono::seconds length) {
    set(local() + length);
    // The scene's clock doesn't jump, so uptime() needs the length added.
    slept += length;
}
