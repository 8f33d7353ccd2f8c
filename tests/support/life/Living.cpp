// live until run 2     the player made of code goes on from wherever the game is, until it is at home in that run
// live until week 14   or in that turn or a later one
// live killed 3m       from now on its game dies about so often, in the middle of whatever is going on
// live done            each habit has got its deed done at some time; "live done but dating fishing" excuses these
// live habit dating    only this one, a few times at most, until it has
#include <fmt/ranges.h>

#include "data/save/DataManager.h"
#include "engine/base/OnExit.h"
#include "engine/scene/Clock.h"
#include "life/Life.h"

namespace {

using namespace std::chrono_literals;

int run() { return saved().Characterdata.Me_Reg + 1; }

// The dice of the game and of the player go on differently after each start.
std::uint64_t open(Player& player) {
    Player::Lived& lived = player.memory.lived;
    const std::uint64_t seed = lived.seed * 100'000 + lived.starts++;
    if (player.opened()) {
        Step::take(player, {"home", "life"});
    } else {
        player.fixed.seed = seed;
        player.homeLife = true;
        player.open();
    }
    return ~seed;
}

void checkNothingIsLost(Player::Lived& lived) {
    const Ledger::Holdings before = std::exchange(lived.holdings, {}), now = Ledger::holdings();
    if (!before.empty() && before != now)
        fail(fmt::format("the game had {} when it ended, and begins with {}", before, now));
}

// As likely in one tick as in any other, so that the longest scene gets through some time
long ticksToLive(Life& life) {
    const double usual = life.player.memory.lived.killedEvery / Clock::tick;
    return usual == 0 ? LONG_MAX : std::lround(-usual * std::log(life.dice.real(1e-6f, 1))) + 1;
}

// Between two weeks: often no time at all, sometimes days with the game closed. A run takes about a year.
void liveElsewhere(Life& life) {
    if (life.dice.chance(0.4f)) return;
    if (life.dice.chance(0.85f)) return life.take({"away", fmt::format("+{}h", life.dice.between(1, 120))});
    life.player.setTime(life.player.time() + life.dice.between(10, life.dice.chance(0.8f) ? 70 : 800) * 1h);
    throw Player::Interruption{.killed = false};
}

// Once they have counted up
void checkCounters(Life& life) {
    const auto right = [&] {
        const double money = balance(RewardKind::Money);
        return std::abs(life.money() - money) <= roundingOf(money) && life.gems() == balance(RewardKind::Gems) &&
               life.stars() == balance(RewardKind::Stars);
    };
    if (life.waitUntil([&] { return life.atHome() && right(); }, 5) || !life.atHome()) return;
    fail(fmt::format("the counters don't show {}", Ledger::holdings()));
}

// What it has never managed makes it curious.
bool feelsLike(Life& life, const Habit& habit) {
    constexpr float curious = 0.15f;
    const bool untried = life.player.memory.lived.deeds[habit.name] == 0;
    return habit.likely >= 1 || life.dice.chance(untried ? std::max(habit.likely, curious) : habit.likely);
}

bool follow(Life& life, const Habit& habit) {
    const bool done = habit.work(life);
    life.player.memory.lived.deeds[habit.name] += done;
    life.goHome();
    return done;
}

void liveAWeek(Life& life, std::string& doing) {
    constexpr float spotCheck = 0.05f;  // it reads all files
    for (const Habit* habit : Habit::all()) {
        if (!feelsLike(life, *habit)) continue;
        if (habit->when == Habit::Night || life.dice.chance(spotCheck)) {
            checkCounters(life);
            checkAllIsSaved();
        }
        doing = habit->name;
        follow(life, *habit);
    }
}

void liveOn(Life& life, const std::function<bool()>& over, std::string& doing) {
    checkNothingIsLost(life.player.memory.lived);
    life.goHome();
    while (!over()) {
        liveAWeek(life, doing);
        doing = "coming back";
        if (!over()) liveElsewhere(life);
        life.goHome();
    }
}

void liveUntil(Player& player, const Words& words) {
    if (words[0] != "run" && words[0] != "week") fail("live until run 2, or live until week 14");
    const auto over = [&] { return (words[0] == "run" ? run() : saved().Characterdata.isDay) >= whole(words[1]); };
    Player::Lived& lived = player.memory.lived;
    Life life(player, open(player));
    long ticksLeft = ticksToLive(life);
    player.afterTick = [&](bool touched) {
        life.ledger.watch(touched);
        ++lived.ticks;
        if (--ticksLeft == 0) throw Player::Interruption{.killed = true};
    };
    const OnExit stop([&] { player.afterTick = nullptr; });
    std::string doing = "the start";
    try {
        liveOn(life, over, doing);
    } catch (const Player::Interruption&) {
        if (saved().Tutodata.FirstDone) lived.holdings = Ledger::holdings();
        throw;
    } catch (const std::exception& error) {
        fail(fmt::format("seed {}, start {}, run {}, week {}, {}: {}", lived.seed, lived.starts, run(),
                         saved().Characterdata.isDay, doing, error.what()));
    }
}

void liveOneHabit(Player& player, const Words& words) {
    constexpr int mostTries = 8;
    const auto habit = std::ranges::find(Habit::all(), words[0], &Habit::name);
    if (habit == Habit::all().end()) fail("no such habit");
    Life life(player, open(player));
    player.afterTick = [&](bool touched) { life.ledger.watch(touched); };
    const OnExit stop([&] { player.afterTick = nullptr; });
    life.goHome();
    for (int tries = 1; !follow(life, **habit); ++tries)
        if (tries == mostTries) fail("it doesn't get its deed done");
}

void checkDeeds(Player& player, const Words& excused) {
    Words idle;
    for (const Habit* habit : Habit::all())
        if (player.memory.lived.deeds[habit->name] == 0 && !std::ranges::count(excused, habit->name))
            idle.push_back(habit->name);
    if (!idle.empty()) fail(fmt::format("never done: {}", fmt::join(idle, ", ")));
}

void beKilled(Player& player, const Words& words) {
    if (!words[0].ends_with('m')) fail("in minutes: live killed 3m");
    player.memory.lived.killedEvery = 60 * number(words[0].substr(0, words[0].size() - 1));
}

const Step steps[]{
    {"live until", 2, liveUntil, Step::Nothing},
    {"live habit", 1, liveOneHabit, Step::Nothing},
    {"live done", 0, checkDeeds, Step::Nothing},
    {"live killed", 1, beKilled, Step::Nothing},
};

}  // namespace
