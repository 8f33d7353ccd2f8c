// Plays the real game without a window, one step a line: playtest FILE.play [DATA-FOLDER]
// The game runs in a process of its own, so that it can be quit, killed and started again on the same data.
#include <fmt/format.h>
#include <signal.h>
#include <sys/wait.h>
#include <unistd.h>

#include <cstring>
#include <fstream>
#include <nlohmann/json.hpp>

#include "Player.h"
#include "Script.h"
#include "data/save/DataManager.h"

namespace fs = std::filesystem;

namespace {

constexpr int again = 75;  // the exit code that asks for another start

// What one process leaves for the next
struct Progress {
    std::size_t next = 0;
    Player::Memory memory;
};
NLOHMANN_DEFINE_TYPE_NON_INTRUSIVE(Progress, next, memory.time, memory.noted, memory.lived.seed, memory.lived.starts,
                                   memory.lived.ticks, memory.lived.killedEvery, memory.lived.deeds,
                                   memory.lived.holdings)

struct Play {
    fs::path script, data, progress;
};

Progress readProgress(const fs::path& file) {
    return fs::exists(file) ? nlohmann::json::parse(std::ifstream(file)).get<Progress>() : Progress();
}

// A kill comes between two ticks, when the disk has done what it was given: otherwise no two plays would be alike.
int leave(Player& player, bool killed, std::size_t next, const fs::path& progress) {
    if (player.opened() && killed) saved().finishWriting();
    if (player.opened() && !killed) checkAllIsSaved();
    player.memory.time = player.time().time_since_epoch().count();
    std::ofstream(progress) << nlohmann::json(Progress{next, player.memory});
    std::fflush(stdout);
    if (killed) raise(SIGKILL);
    return again;
}

int playOn(const Play& play) {
    const auto steps = readScript(play.script);
    auto [next, memory] = readProgress(play.progress);
    Player player(play.data, std::move(memory));
    std::string where;
    try {
        while (next < steps.size()) {
            const auto& [place, words] = steps[next++];
            where = fmt::format("{}: {}", place, fmt::join(words, " "));
            if (words[0] == "restart" || words[0] == "kill")
                return leave(player, words[0] == "kill", next, play.progress);
            Step::take(player, words);
        }
        where = play.script.string() + ", at its end";
        if (player.opened()) checkAllIsSaved();
    } catch (const Player::Interruption& interruption) {
        return leave(player, interruption.killed, next - 1, play.progress);
    } catch (const std::exception& error) {
        fmt::print("{}\n    {}\n", where, error.what());
        if (player.opened()) app().shot(fs::temp_directory_path() / "failed.png");
        return 1;
    }
    fmt::print("{}: {} steps passed\n", play.script.string(), steps.size());
    return 0;
}

[[noreturn]] void playAndExit(const Play& play) try { std::exit(playOn(play)); } catch (const std::exception& error) {
    fmt::print("{}\n", error.what());
    std::exit(1);
}

// In memory if that can be: a story saves in every second of its time, and a disk makes it wait for each of them.
fs::path fastFolder() { return access("/dev/shm", W_OK) == 0 ? "/dev/shm" : fs::temp_directory_path(); }

int start(const Play& play) {
    const pid_t child = fork();
    if (child == 0) playAndExit(play);
    int status = 0;
    if (child < 0 || waitpid(child, &status, 0) < 0) return 1;
    if (WIFSIGNALED(status)) {
        if (WTERMSIG(status) == SIGKILL) return again;
        fmt::print("{}: the game crashed: {}\n", play.script.string(), strsignal(WTERMSIG(status)));
        return 1;
    }
    return WEXITSTATUS(status);
}

}  // namespace

int main(int count, char** words) {
    if (count != 2 && count != 3) return fmt::print(stderr, "usage: playtest FILE.play [DATA-FOLDER]\n"), 2;
    std::string name = (fastFolder() / "playtest-XXXXXX").string();
    if (!mkdtemp(name.data())) return fmt::print(stderr, "no temporary folder\n"), 1;

    const fs::path folder = name;
    const Play play{words[1], count == 3 ? words[2] : folder / "data", folder / "progress"};
    int result = again;
    while (result == again) result = start(play);
    fs::remove_all(folder);
    return result;
}
