#include "Start.h"

#include <sys/wait.h>
#include <unistd.h>

#include <chrono>
#include <cmath>

#include "engine/pictures/Pictures.h"
#include "engine/platform/App.h"
#include "engine/platform/DataFolder.h"
#include "engine/scene/Scene.h"
#include "hub/ControllCenter.h"
#include "hub/Game.h"
#include "hub/start/TapToStart.h"
#include "online/service/ServerLink.h"

namespace {

using Time = std::chrono::steady_clock;

constexpr int drawnPipe = 100;  // the descriptor by which the started program says so

[[noreturn]] void sayDrawnAndEnd() { std::_Exit(write(drawnPipe, "!", 1) == 1 ? 0 : 1); }

double secondsToShow(const std::filesystem::path& data) {
    int ends[2];
    if (pipe(ends) != 0) return INFINITY;
    const auto begin = Time::now();
    const pid_t child = fork();
    if (child == 0) {
        dup2(ends[1], drawnPipe);
        std::_Exit(execl("/proc/self/exe", "bench", startOption, data.c_str(), nullptr));
    }
    close(ends[1]);
    char sign = 0;
    const bool drawn = read(ends[0], &sign, 1) == 1;
    const std::chrono::duration<double> took = Time::now() - begin;
    close(ends[0]);
    if (child > 0) waitpid(child, nullptr, 0);
    return drawn ? took.count() : INFINITY;
}

double bestOfThree(const std::filesystem::path& data) {
    return std::min({secondsToShow(data), secondsToShow(data), secondsToShow(data)});
}

// The first ticks are another thread's, while there is no window to show a frame in.
void quitAfterThisFrame() {
    if (gettid() == getpid()) app().quit();
}

[[noreturn]] void showNothingAndEnd() {
    App app;
    scene().each(Phase::End, quitAfterThisFrame);
    app.run();
    sayDrawnAndEnd();
}

}  // namespace

Findings measureStart(const std::filesystem::path& data) {
    const double empty = bestOfThree({});
    if (std::isinf(empty)) return {};
    return {{Row::Start, bestOfThree(data), "the best of three"}, {Row::EmptyStart, empty, ""}};
}

void showTitleAndEnd(const std::filesystem::path& data) {
    if (data.empty()) showNothingAndEnd();
    setDataFolder(data);
    const ServerLink server;
    App app;
    std::optional<Game> game;
    scene().each(Phase::End, [] {
        if (!hub().title->object().shown()) return;
        pictures().finish();
        quitAfterThisFrame();
    });
    app.run([&] { game.emplace().open(); });
    sayDrawnAndEnd();
}
