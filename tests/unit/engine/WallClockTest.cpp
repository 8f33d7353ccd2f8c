/*
 * Sets the clock to noon and ticks 61 times while game time is held: at 60 ticks a second, local()
 * must show exactly one second more.
 */
#include "engine/platform/WallClock.h"

#include <gtest/gtest.h>

#include "engine/scene/Scene.h"

namespace {

using namespace std::chrono;

TEST(WallClockTest, ATimeThatWasSetGoesOnWithTheTicks) {
    Scene stage;
    WallClock made;
    const auto noon = local_days(July / 1 / 2026) + hours(12);
    wallClock().set(noon);
    EXPECT_EQ(wallClock().local(), noon);
    TimeHold hold;  // of game time; outside it goes on
    for (int i = 0; i < 61; ++i) stage.tick();
    EXPECT_EQ(wallClock().local(), noon + std::chrono::seconds(1));
}

}  // namespace
