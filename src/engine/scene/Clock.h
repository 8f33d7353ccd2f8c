#pragma once

// Time advances in fixed ticks. Game time stands still while anything holds it, real time goes on.
class Clock {
   public:
    static constexpr double tick = 1.0 / 60;

    double game() const { return gameTicks * tick; }
    double real() const { return realTicks * tick; }
    bool held() const { return holds > 0; }
    double delta() const { return held() ? 0 : tick; }  // game time that this tick brought

   private:
    friend class Scene;
    friend class TimeHold;
    friend struct Wait;
    long gameTicks = 0, realTicks = 0;
    int holds = 0;
};

// Game time stands still as long as one of these lives.
class TimeHold {
   public:
    TimeHold();
    ~TimeHold();
    TimeHold(const TimeHold&) = delete;
    TimeHold& operator=(const TimeHold&) = delete;
};
