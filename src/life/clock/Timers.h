#pragma once

// What the passing of real time does to the saved timers

#include "data/records/PlayTimeData.h"

enum class Timer;

struct Cooldown {
    int PlayTimeData::* left;
    int length;
};
const Cooldown& cooldownOf(Timer timer);

inline constexpr int mostHearts = 3, secondsForHeart = 900;
inline constexpr int gemTreeRipe = 600, mushroomsRegrown = 600, newCostumeEarned = 7200;

void ClampAllTimersOnce(PlayTimeData& timers);        // what no timer can hold is mended
void ApplyTimers(PlayTimeData& timers, int seconds);  // they have passed, in the game or away from it
void playOneSecond(PlayTimeData& timers);             // some rewards are only for playing
