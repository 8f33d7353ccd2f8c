#include "Lives.h"

#include <unistd.h>

#include <fstream>

#include "Player.h"
#include "Stopwatch.h"
#include "data/save/DataManager.h"
#include "engine/pictures/Pictures.h"
#include "engine/scene/Clock.h"
#include "engine/ui/Canvas.h"
#include "hub/ControllCenter.h"
#include "world/travel/MapManager.h"
#include "world/travel/Place.h"

namespace {

double residentMegabytes() {
    double all = 0, resident = 0;
    std::ifstream("/proc/self/statm") >> all >> resident;
    return resident * static_cast<double>(sysconf(_SC_PAGESIZE)) / (1 << 20);
}

std::string whereabouts() {
    std::string where = hub().MM->NowPlace_ ? hub().MM->NowPlace_->object().name : "title";
    for (const char* name : {"windows", "phone", "popups", "results"})
        for (auto& window : layer(name).children())
            if (window->shown()) where += ", " + window->name;
    const CharacterData& player = saved().Characterdata;
    return fmt::format("run {}, week {}: {}", player.Me_Reg + 1, player.isDay, where);
}

// Where the player would close the game, it is only put away: what it fails to let go of has three runs to show.
void liveThrough(Player& player, int run) {
    for (;;) {
        try {
            return Step::take(player, {"live", "until", "run", std::to_string(run + 1)});
        } catch (const Player::Interruption&) {
            player.memory.lived.holdings.clear();
            Step::take(player, {"away", "+1h"});
        }
    }
}

}  // namespace

Findings measureLives(int runs, const std::filesystem::path& data) {
    Player player(data, {});
    player.homeLife = true;
    player.fixed.ahead = true;
    Step::take(player, {"window", "216", "384"});  // small pictures are made sooner, and no tick knows the difference
    player.run(1);

    constexpr double worthNaming = 3;
    Findings found;
    player.ticking = [&](App& app) {
        const Stopwatch watch;
        app.tick();
        const double took = watch.milliseconds();
        if (took > worthNaming)
            found.push_back(
                {Row::LongestTick, took, fmt::format("{}, tick {}", whereabouts(), player.memory.lived.ticks)});
        pictures().finish(std::chrono::milliseconds(0));
    };
    double before = 0;
    for (int run = 1; run <= runs; ++run) {
        const Stopwatch watch;
        player.memory.lived.ticks = 0;
        liveThrough(player, run);
        const double hours = static_cast<double>(player.memory.lived.ticks) * Clock::tick / 3600;
        const double memory = residentMegabytes();
        found.push_back({Row::Life, watch.milliseconds() / 1000, fmt::format("run {}, {:.1f} h of play", run, hours)});
        found.push_back({Row::Memory, memory, fmt::format("run {}", run)});
        if (run > 1) found.push_back({Row::Growth, memory - before, fmt::format("run {}", run)});
        before = memory;
    }
    return found;
}
