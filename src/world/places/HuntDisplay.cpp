/*
 * Shows the catch and the remaining time as texts and bars, through Refs that bind has to fill
 * before either show method is called.
 */
#include "world/places/HuntDisplay.h"

#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Level.h"
#include "engine/ui/Text.h"

void HuntDisplay::bind(Binder& b) {
    b("PosMonsterBar", PosMonsterBar);
    b("PosMonsterTimeBar", PosMonsterTimeBar);
    b("UI_Bot_textMonsterEX", UI_Bot_textMonsterEX);
    b("UI_Bot_textMonsterTime", UI_Bot_textMonsterTime);
    b("time", time);
}

void HuntDisplay::showCaught(int count) {
    constexpr int goal = 2000;
    UI_Bot_textMonsterEX->set(format("{0:n0} / {1:n0}", count, goal));
    // The cast comes before the division to keep the fraction: 500 of 2000 gives 0.25.
    PosMonsterBar->part = static_cast<float>(count) / goal;
}

void HuntDisplay::showTime(int left, int of) {
    constexpr int soonOver = 10;
    UI_Bot_textMonsterTime->set(std::to_string(left));
    PosMonsterTimeBar->part = static_cast<float>(left) / of;
    time->wear("low", left <= soonOver);
}
