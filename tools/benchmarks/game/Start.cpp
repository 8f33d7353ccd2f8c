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

// The program ends without tidying up, so its end is the moment that counts.
double secondsToShow(const std::filesystem::path& data) {
    const auto begin = Time::now();
    const pid_t child = fork();
    if (child == 0) std::_Exit(execl("/proc/self/exe", "bench", startOption, data.c_str(), nullptr));
    int status = 0;
    if (child < 0 || waitpid(child, &status, 0) < 0 || status != 0) return INFINITY;
    return std::chrono::duration<double>(Time::now() - begin).count();
}

double bestOfThree(const std::filesystem::path& data) {
    return std::min({secondsToShow(data), secondsToShow(data), secondsToShow(data)});
}

[[noreturn]] void showNothingAndEnd() {
    App app;
    scene().each(Phase::End, [&] { app.quit(); });
    app.run();
    std::_Exit(0);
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
    Game game;
    game.open();
    scene().each(Phase::End, [&] {
        if (!hub().title->object().shown()) return;
        pictures().finish();
        app.quit();  // after this frame
    });
    app.run();
    std::_Exit(0);
}
