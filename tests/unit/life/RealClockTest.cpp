#include "GameTest.h"
#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "engine/base/Log.h"
#include "engine/platform/Device.h"
#include "engine/platform/WallClock.h"
#include "engine/platform/Web.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Text.h"
#include "engine/world/Tappable.h"
#include "hub/floor/Countdown.h"
#include "life/clock/PlayTimeControll.h"
#include "life/clock/Timers.h"
#include "quests/QuestCountdown.h"
#include "quests/QuestDay.h"
#include "ui/dialogs/NoticeDialog.h"

namespace {

using namespace std::chrono;

struct Connection : Web {
    bool up = true;
    bool reachable() const override { return up; }
};

struct RealClockTest : GameTest {
    Connection connection;
    PlayTimeData& timers = saved().PlayTimedata;

    RealClockTest() { TextSetting::ChangeLanguage(1); }

    static void openAt(const std::string& stamp) {
        wallClock().set(*readStamp(stamp));
        hub().Playtime_->SaveCurrentTime(*readStamp(stamp));
    }
};

TEST(Timers, FaultsAreMendedAndHeartsComeEveryQuarterOfAnHour) {
    PlayTimeData timers;
    timers.Time_PetClubAd = 5000;
    timers.Time_NewGetCos = 9000;
    timers.Time_Sparrow = -5;
    timers.Time_SpecHeart = 1800;
    timers.TreeTime = 550;
    ClampAllTimersOnce(timers);
    EXPECT_EQ(std::tuple(timers.Time_PetClubAd, timers.Time_NewGetCos, timers.Time_Sparrow), std::tuple(30, 7200, 0));
    ApplyTimers(timers, 120);
    EXPECT_EQ(std::tuple(timers.Time_SpecHeart, timers.TreeTime, timers.QuestPlayTime), std::tuple(1680, 600, 0));

    const struct {
        int hearts, progress, passing, heartsThen, progressThen;
    } cases[]{{0, 0, 3600, 3, 0}, {1, 899, 1, 2, 0}, {0, 500, 1400, 2, 100}, {2, 800, 200, 3, 0}, {3, 7, 1, 3, 7}};
    for (auto& [hearts, progress, passing, heartsThen, progressThen] : cases) {
        timers.SpecUpHeart = hearts;
        timers.SpecUpTime = progress;
        ApplyTimers(timers, passing);
        EXPECT_EQ(std::pair(timers.SpecUpHeart, timers.SpecUpTime), std::pair(heartsThen, progressThen)) << passing;
    }
}

TEST_F(RealClockTest, AStartCreditsTheTimeSinceTheLastSecondPlayed) {
    const struct {
        const char* login;
        int played, left, days;
    } cases[]{{"", 0, 3600, 0},
              {"2026-03-10 11:40:00", 600, 3000, 0},
              {"2026-03-08 23:00:00", 131'400, 1800, 0},
              {"2026-03-03 23:55:00", 600, 0, 6},
              {"2026-03-11 09:00:00", 0, 3600, 0}};
    for (auto& [login, played, left, days] : cases) {
        saved().Settingdata.LoginTime = login;
        timers.PlayTime = played;
        timers.Time_PetClubAd = 3600;
        openAt("2026-03-10 12:00:00");
        EXPECT_EQ(timers.Time_PetClubAd, left) << login;
        EXPECT_EQ(std::exchange(timers.daysPassed, 0), days) << login;
        EXPECT_EQ(saved().Settingdata.LoginTime, "2026-03-10 12:00:00");
    }
}

TEST_F(RealClockTest, TimersStandWithGameTimeButTheHamsterOfAutumnDoesNot) {
    openAt("2026-10-05 12:00:00");
    startTimer(Timer::Sparrow);
    run(2.5);
    const TimeHold hold;
    run(3);
    EXPECT_EQ(secondsLeft(Timer::Sparrow), 898);
    EXPECT_FLOAT_EQ(saved().HamData.Ham_Hungry, 24.6f);
}

TEST_F(RealClockTest, ADayPassesOnlyWithANetwork) {
    openAt("2026-03-10 00:00:01");
    using enum DayCheck;
    const struct {
        std::string stamp;
        bool online;
        DayCheck day;
    } cases[]{{"", false, First},
              {"2026-03-10 00:00:00", true, Same},
              {"2026-03-09 23:59:59", true, New},
              {"2026-03-11 00:00:00", true, New},
              {"2026-03-09 23:59:59", false, Offline},
              {"abc", true, Unreadable}};
    for (auto [stamp, isOnline, day] : cases) {
        connection.up = isOnline;
        EXPECT_EQ(checkDay(stamp), day) << stamp;
        const bool renewed = newDay(stamp);
        EXPECT_EQ(renewed, day != Same && day != Offline) << stamp;
        EXPECT_EQ(stamp == "2026-03-10 00:00:01", renewed) << stamp;
    }
}

TEST_F(RealClockTest, TheSameMonthOfAnotherYearHasNewQuests) {
    openAt("2027-03-10 12:00:00");
    saved().Settingdata.LastTime_Quest = "2026-03-10 12:00:00";
    saved().Questdata.Save_SpacialQ_Fin[2] = true;
    EXPECT_TRUE(checkQuestDay());
    EXPECT_FALSE(saved().Questdata.Save_SpacialQ_Fin[2]);
    EXPECT_FALSE(checkQuestDay());
}

TEST_F(RealClockTest, RemindersWaitOnlyWhileThePlayerIsAway) {
    const auto times = [] {
        std::vector<std::string> all;
        for (auto& one : device().notifications()) all.push_back(stampOf(one.time));
        return all;
    };
    openAt("2026-03-10 21:00:00");
    timers.SpecUpHeart = 0;
    hub().Playtime_->appPaused();
    hub().Playtime_->appPaused();
    EXPECT_EQ(times(), (std::vector<std::string>{"2026-03-10 21:45:00", "2026-03-11 21:00:00", "2026-03-13 22:00:00",
                                                 "2026-03-17 22:00:00"}));
    hub().Playtime_->appResumed();
    EXPECT_TRUE(times().empty());
    timers.SpecUpHeart = 3;
    saved().Questdata.Save_AllQ_Fin = true;
    hub().Playtime_->appPaused();
    EXPECT_EQ(times().size(), 2);
}

TEST_F(RealClockTest, ACooldownButtonFollowsItsTimer) {
    openAt("2026-03-10 12:00:00");
    Object& button = templates().create("ui/cooldown", layer("windows"));
    const auto says = [&] { return button.children().back()->get<Text>().markup(); };
    int taken = 0;
    button.get<Countdown>().follow(Timer::FreeItem, [&] {
        ++taken;
        startTimer(Timer::FreeItem, 2);
    });
    button.show();
    EXPECT_EQ(says(), T::W(137));
    for (int tap = 0; tap < 2; ++tap) button.get<Tappable>().onTap();
    run(1.1);
    EXPECT_EQ(says(), "00:01");
    connection.up = false;
    run(2.1);
    EXPECT_EQ(says(), T::W(269));
    button.get<Tappable>().onTap();
    EXPECT_EQ(taken, 1);
}

TEST_F(RealClockTest, TheQuestWindowCountsDownToNewQuests) {
    Object& chip = templates().create("quests/countdown", layer("windows"));
    const auto says = [&] { return chip.find("countdownText")->get<Text>().markup(); };
    chip.show();
    openAt("2026-12-29 23:59:58");
    chip.get<QuestCountdown>().CountdownCheck();
    EXPECT_EQ(says(), "2d 00:00:02");
    chip.get<QuestCountdown>().CountdownCheck_Day();
    EXPECT_EQ(says(), "00:00:02");
    run(2.1);
    EXPECT_TRUE(hub().notice->object().shown());
}

}  // namespace
