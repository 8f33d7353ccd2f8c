#pragma once

#include <ctime>

// Counts the time that this thread works, so that other programs on the computer matter little.
class Stopwatch {
   public:
    double milliseconds() const { return now() - start; }

   private:
    static double now() {
        timespec time{};
        clock_gettime(CLOCK_THREAD_CPUTIME_ID, &time);
        return static_cast<double>(time.tv_sec) * 1e3 + static_cast<double>(time.tv_nsec) / 1e6;
    }
    double start = now();
};
