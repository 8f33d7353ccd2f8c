/*
 * Checks how routines run, wait, end and pass on errors, mostly by comparing a string of letters
 * with the expected order of events. The tests start coroutines on `host` or `other`, move time
 * with single ticks or run(), and then read `story`. Some letters come from a Note in a routine's
 * frame, whose destructor shows when that frame was destroyed. The coroutine lambdas take the
 * fixture or plain pointers as parameters, since parameters are copied into the frame while
 * captures are not.
 */
#include <gtest/gtest.h>

#include "engine/base/Log.h"
#include "engine/scene/Scene.h"

// What a routine does is written down in `story`, one letter a step.
struct RoutineTest : testing::Test {
    std::string story;
    Scene stage;
    Object& host = stage.root().add("host");
    Object& other = stage.root().add("other");
    int errors = 0;
    // Keeps the log listener for the life of the fixture. It writes to `errors`, so it is declared
    // after it and destroyed first.
    std::shared_ptr<void> ear =
        hearLog([this](LogLevel level, std::string_view) { errors += level == LogLevel::Error; });

    struct Note {  // tells that a routine's locals went
        std::string& story;
        char letter;
        ~Note() { story += letter; }
    };

    void run(double time) {
        // The small slack keeps rounding in the clock from costing one more tick. Real time is the
        // measure, so the loop also ends while a TimeHold stops game time.
        for (double end = stage.clock.real() + time - 1e-6; stage.clock.real() < end;) stage.tick();
    }
    Routine count(char letter, int times) {
        for (int i = 0; i < times; ++i) {
            story += letter;
            co_await nextTick();
        }
    }
    Routine fail() {
        co_await nextTick();
        throw std::runtime_error("broken");
    }
    Routine forever(char atEnd) {
        Note note{story, atEnd};
        co_await until([] { return false; });
    }
};

TEST_F(RoutineTest, RunsAtOnceUpToItsFirstWait) {
    host.start(count('a', 2));
    EXPECT_EQ(story, "a");
    stage.tick();
    EXPECT_EQ(story, "aa");
}

TEST_F(RoutineTest, WaitsEndOnTheFirstTickAtOrAfterTheirTime) {
    struct Case {
        double seconds;
        int ticks;
    };
    // At 60 ticks a second 0.01 s is 0.6 of a tick and takes 1, 0.02 s is 1.2 and takes 2, and 0.6
    // s is exactly 36. A wait of zero still takes one tick.
    for (auto [length, ticks] : {Case{0, 1}, {0.01, 1}, {0.02, 2}, {0.6, 36}, {1, 60}}) {
        bool done = false;
        host.start([](double time, bool* over) -> Routine {
            co_await seconds(time);
            *over = true;
        }(length, &done));
        int passed = 0;
        while (!done) stage.tick(), ++passed;
        EXPECT_EQ(passed, ticks) << length;
    }
}

TEST_F(RoutineTest, HeldGameTimeStopsGameWaitsOnly) {
    auto wait = [](Wait wait, std::string* text, char letter) -> Routine {
        co_await wait;
        *text += letter;
    };
    host.start(wait(seconds(0.1), &story, 'g'));
    host.start(wait(realSeconds(0.1), &story, 'r'));
    {
        TimeHold first, second;
        run(1);
    }
    EXPECT_EQ(story, "r");
    run(0.1);
    EXPECT_EQ(story, "rg");
}

TEST_F(RoutineTest, EndsWithItsHostAndDoesNotComeBack) {
    host.start(forever('x'));
    host.hide();
    EXPECT_EQ(story, "x");
    host.show();
    run(0.1);
    host.start(forever('y'));
    host.destroy();
    EXPECT_EQ(story, "xy");
}

TEST_F(RoutineTest, TheStepThatHidesItsHostRunsOnToItsNextWait) {
    host.start([](RoutineTest* test) -> Routine {
        // This stops the routine while it is itself running: 'a' is still written, but the
        // co_await after it is not resumed, so 'b' is missing.
        test->host.hide();
        test->story += 'a';
        co_await nextTick();
        test->story += 'b';
    }(this));
    run(0.1);
    EXPECT_EQ(story, "a");
}

TEST_F(RoutineTest, StoppingAllOfItsOwnHostSparesWhatIsStartedAfterwards) {
    host.start(forever('x'));
    host.start([](RoutineTest* test) -> Routine {
        // Ends the endless routine ('x') and marks this one as stopped too. The count started
        // afterwards writes its first 'n' at once, then comes 'a', and the ticks add two more 'n'.
        // 'b' is not reached.
        test->host.stopRoutines();
        test->host.start(test->count('n', 3));
        test->story += 'a';
        co_await nextTick();
        test->story += 'b';
    }(this));
    run(0.1);
    EXPECT_EQ(story, "xnann");
}

TEST_F(RoutineTest, HiddenObjectsStartNothing) {
    host.hide();
    host.start(count('a', 1));
    EXPECT_EQ(story, "");
    EXPECT_EQ(errors, 1);
}

TEST_F(RoutineTest, AwaitedRoutinesAreStoppedWithTheirWaiter) {
    Running outer = host.start([](RoutineTest* test) -> Routine {
        Note note{test->story, 'o'};
        co_await test->forever('i');
    }(this));
    outer.stop();
    EXPECT_EQ(story, "io");
}

TEST_F(RoutineTest, WhoAwaitsAStoppedRoutineIsStoppedToo) {
    auto awaiting = [](RoutineTest* test, Running beside) -> Routine {
        Note note{test->story, 'o'};
        co_await beside;
        test->story += "never";
    };
    Running inner = other.start(forever('i'));
    host.start(awaiting(this, inner));
    // `inner` belongs to other and its waiter to host. Hiding other ends both, the awaited one
    // first, although host stays shown.
    other.hide();
    run(0.1);
    EXPECT_EQ(story, "io");

    story.clear();
    other.show();
    Running kept = other.start(count('c', 2));  // started now, awaited after its end
    run(0.1);
    // No tick follows this start, so awaiting a routine that has already ended must go on at once,
    // within start().
    host.start([](RoutineTest* test, Running beside) -> Routine {
        co_await beside;
        test->story += '!';
    }(this, kept));
    EXPECT_EQ(story, "cc!");
}

TEST_F(RoutineTest, ErrorsReachTheWaiterAndOtherwiseTheLog) {
    auto catching = [](RoutineTest* test, bool beside) -> Routine {
        try {
            // One error comes from a routine awaited directly, the other from one started on
            // another object. Both are thrown at the co_await, and once caught they are not
            // logged.
            if (beside) co_await test->other.start(test->fail());
            else co_await test->fail();
        } catch (const std::runtime_error&) {
            test->story += 'c';
        }
    };
    host.start(catching(this, false));
    host.start(catching(this, true));
    run(0.1);
    EXPECT_EQ(story, "cc");
    EXPECT_EQ(errors, 0);

    host.start(fail());
    run(0.1);
    EXPECT_EQ(errors, 1);
}

TEST_F(RoutineTest, MayDestroyItsOwnObjectAsItsLastAct) {
    host.start([](RoutineTest* test) -> Routine {
        co_await nextTick();
        // The step runs on after destroy(), so it may touch only what does not belong to the host;
        // the fixture behind `test` outlives it.
        test->host.destroy();
        test->story += 'a';
    }(this));
    Ref<Object> gone(host);
    run(0.1);
    EXPECT_EQ(story, "a");
    EXPECT_FALSE(gone);
}

TEST_F(RoutineTest, TasksOutliveEverythingAndGiveTheirValue) {
    auto upload = [](int amount) -> RoutineOf<int> {
        co_await seconds(0.1);
        if (amount < 0) throw std::runtime_error("refused");
        co_return amount * 2;
    };
    Task<int> task = upload(21);
    host.destroy();
    other.start([](RoutineTest* test, Task<int> good, Task<int> bad) -> Routine {
        test->story += std::to_string(co_await good);
        try {
            co_await bad;
        } catch (const std::runtime_error& error) {
            test->story += error.what();
        }
    }(this, task, upload(-1)));
    run(0.2);
    EXPECT_EQ(story, "42refused");
}

TEST_F(RoutineTest, DelayedCallsWaitWhileTheirObjectIsHidden) {
    host.after(0.1, [this] { story += 'a'; });
    // Hidden time does not count. In the 0.1 s after show() the repeated call is due at 0.05 and
    // 0.1 and the single one at 0.1, where it runs before the repeated one: "eae".
    auto every = host.every(0.05, [this] { story += 'e'; });
    host.hide();
    run(0.5);
    EXPECT_EQ(story, "");
    host.show();
    run(0.1);
    EXPECT_EQ(story, "eae");
    every->cancel();
    run(0.5);
    EXPECT_EQ(story, "eae");
}

namespace {

struct Runner : Component {
    int steps = 0;

    Routine stroll() {
        for (;; ++steps) co_await nextTick();
    }
    Routine rest() {
        co_await until([this] { return steps < 0; });
    }
    RoutineOf<bool> arrive() {
        co_await seconds(100);
        co_return true;
    }
    RoutineOf<int> answer() {
        co_await stroll();
        co_return steps;
    }
};

}  // namespace

TEST_F(RoutineTest, AComponentsRoutineEndsWithItOnAnyHost) {
    Runner& runner = other.add<Runner>();
    const Running stroll = host.start(runner.stroll()), rest = host.start(runner.rest());
    run(0.1);
    other.destroy();
    run(0.1);
    EXPECT_FALSE(stroll.running() || rest.running());
    EXPECT_EQ(errors, 0);
}

TEST_F(RoutineTest, WhoeverAwaitsSomebodyWhoIsGoneGoesOnButGetsNoAnswer) {
    // A wait without a value simply goes on when its Runner is gone, and the bool comes back as
    // false, which gives "lost". For the int there is nothing to give, so this routine ends with
    // one logged error before it writes a number.
    const auto watch = [](Ref<Runner> first, Ref<Runner> second, Ref<Runner> third, std::string* told) -> Routine {
        co_await first->rest();
        *told += co_await second->arrive() ? "arrived" : "lost";
        co_await Running();  // never started
        *told += " asked";
        *told += std::to_string(co_await third->answer());
    };
    std::vector<Ref<Runner>> runners;
    for (int i = 0; i < 3; ++i) runners.emplace_back(other.add("runner").add<Runner>());
    const Running watching = host.start(watch(runners[0], runners[1], runners[2], &story));
    for (auto& runner : runners) {
        runner->object().destroy();
        // One tick after each destroy lets the watcher reach the next Runner while that one still
        // exists.
        stage.tick();
    }
    EXPECT_EQ(story, "lost asked");
    EXPECT_FALSE(watching.running());
    EXPECT_EQ(errors, 1);
}
