#pragma once

#include <chrono>
#include <optional>

// The date and time where the player is. One that was set goes on with the ticks of the scene.
class WallClock {
   public:
    using Time = std::chrono::system_clock::time_point;

    WallClock();
    ~WallClock();

    Time now() const;
    std::chrono::local_seconds local() const;  // as a clock on the wall shows it
    static std::chrono::local_seconds local(std::time_t time);
    std::chrono::seconds uptime() const;  // goes on while the device sleeps, and nobody can set it
    void set(std::chrono::local_seconds time);
    void sleep(std::chrono::seconds length);  // as if the device had slept: for a clock that was set

   private:
    std::optional<Time> start;
    double setAt = 0;
    std::chrono::seconds slept{};
};

WallClock& wallClock();
