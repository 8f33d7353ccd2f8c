/*
 * Moves the saved timers on by a number of seconds and mends values out of range. Clamping and
 * counting walk the same table of fields and full lengths. Cooldowns and mushroom fields run down
 * to 0, while the tree and the hearts grow up to a cap.
 */
#include "life/clock/Timers.h"

#include "data/tables/GameTables.h"
#include "hub/floor/Countdown.h"

namespace {

using Data = PlayTimeData;

// In the order of Timer
constexpr std::array<Cooldown, 11> cooldowns{{
    {&Data::Time_SpecHeart, 1800},
    {&Data::Time_AlbaAd, 600},
    {&Data::Time_AlbaAd_gem, 600},
    {&Data::Time_DessMallAd, 900},
    {&Data::Time_PetMallAd, 900},
    {&Data::Time_PetClubAd, 3600},
    {&Data::Time_ItemMallAd, 900},
    {&Data::Time_Sparrow, 900},
    {&Data::Time_Alchemy, 900},
    {&Data::Time_Dungeon, 900},
    {&Data::Time_EventAlien, 600},
}};

// Nobody waits long for a fault.
void ClampTimer(int& timer, int longest) {
    constexpr int shortWait = 30;
    // In a cooldown of 900, a saved 5000 becomes 30 and a negative value 0, while 900 itself
    // stays.
    timer = timer > longest ? shortWait : std::max(timer, 0);
}

void UpdateSpecUpHeart(Data& timers, int seconds) {
    if (timers.SpecUpHeart >= mostHearts) return;
    // With no hearts, 700 seconds of progress and 1300 more make 2000: two hearts, and 200 towards
    // the next. On reaching the cap the rest is dropped.
    const int progress = timers.SpecUpTime + seconds;
    timers.SpecUpHeart = std::min(timers.SpecUpHeart + progress / secondsForHeart, mostHearts);
    timers.SpecUpTime = timers.SpecUpHeart == mostHearts ? 0 : progress % secondsForHeart;
}

}  // namespace

// A Timer without a row in the table makes at() throw.
const Cooldown& cooldownOf(Timer timer) { return cooldowns.at(static_cast<std::size_t>(timer)); }

void ClampAllTimersOnce(Data& timers) {
    for (auto [left, length] : cooldowns) ClampTimer(timers.*left, length);
    for (int& field : timers.FieldTime) ClampTimer(field, mushroomsRegrown);
    ClampTimer(timers.TreeTime, gemTreeRipe);
    timers.Time_NewGetCos = std::clamp(timers.Time_NewGetCos, 0, newCostumeEarned);
}

void ApplyTimers(Data& timers, int seconds) {
    const auto countDown = [seconds](int& left) { left = std::max(left - seconds, 0); };
    for (const Cooldown& one : cooldowns) countDown(timers.*one.left);
    for (int& field : timers.FieldTime) countDown(field);
    UpdateSpecUpHeart(timers, seconds);
    timers.TreeTime = std::min(timers.TreeTime + seconds, gemTreeRipe);
}

void playOneSecond(Data& timers) {
    ApplyTimers(timers, 1);
    if (static_cast<float>(timers.QuestPlayTime) < SpacialMAX.back()) ++timers.QuestPlayTime;
    if (timers.Time_NewGetCos < newCostumeEarned) ++timers.Time_NewGetCos;
}
