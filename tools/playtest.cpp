// Plays the real game without a window, one step a line: playtest FILE.play
// The game runs in a process of its own, so that it can be quit, killed and started again on the same data.
#include <fmt/format.h>
#include <signal.h>
#include <spawn.h>
#include <sys/wait.h>

#include <fstream>
#include <iostream>
#include <nlohmann/json.hpp>
#include <sstream>

#include "Player.h"

extern char** environ;

namespace {

constexpr int again = 75;  // the exit code that asks for another start

// What one process leaves for the next: the line to go on with, the steps that passed, and the time of day.
struct Progress {
    std::filesystem::path file;
    int line = 0, passed = 0;
    long time = 0;

    explicit Progress(const std::filesystem::path& folder) : file(folder / "progress") {
        std::ifstream(file) >> line >> passed >> time;
    }
    void write() const { std::ofstream(file) << line << ' ' << passed << ' ' << time; }
};

int play(const char* script, const std::filesystem::path& folder) {
    Progress progress(folder);
    std::ifstream file(script);
    std::string text;
    for (int i = 0; i < progress.line; ++i) std::getline(file, text);

    Player player(folder / "data", progress.time);
    while (std::getline(file, text)) {
        ++progress.line;
        const auto words = splitStep(text);
        if (words.empty()) continue;
        const bool restart = words[0] == "restart", kill = words[0] == "kill";
        try {
            if (!restart && !kill) player.step(words);
        } catch (const std::exception& error) {
            std::cout << fmt::format("{}:{}: {}\n    {}\n", script, progress.line, text, error.what());
            player.shot(folder.parent_path() / "failed.png");
            return 1;
        }
        ++progress.passed;
        progress.time = player.time();
        if (restart || kill) {
            progress.write();
            if (kill) raise(SIGKILL);
            return again;
        }
    }
    std::cout << fmt::format("{}: {} steps passed\n", script, progress.passed);
    return 0;
}

int start(char** words, const std::string& folder) {
    char* arguments[] = {words[0], words[1], const_cast<char*>(folder.c_str()), nullptr};
    pid_t child = 0;
    int status = 0;
    if (posix_spawn(&child, "/proc/self/exe", nullptr, nullptr, arguments, environ) != 0) return 1;
    waitpid(child, &status, 0);
    if (WIFSIGNALED(status)) return WTERMSIG(status) == SIGKILL ? again : 1;
    return WEXITSTATUS(status);
}

}  // namespace

int main(int count, char** words) {
    if (count == 3) return play(words[1], words[2]);
    if (count != 2) return std::cerr << "usage: playtest FILE.play\n", 2;

    std::string folder = (std::filesystem::temp_directory_path() / "playtest-XXXXXX").string();
    if (!mkdtemp(folder.data())) return std::cerr << "no temporary folder\n", 1;
    int result = again;
    while (result == again) result = start(words, folder);
    std::filesystem::remove_all(folder);
    return result;
}
