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
double secondsToTitle(const std::filesystem::path& data) {
    const auto begin = Time::now();
    const pid_t child = fork();
    if (child == 0) std::_Exit(execl("/proc/self/exe", "bench", startOption, data.c_str(), nullptr));
    int status = 0;
    if (child < 0 || waitpid(child, &status, 0) < 0 || status != 0) return INFINITY;
    return std::chrono::duration<double>(Time::now() - begin).count();
}

}  // namespace

Findings measureStart(const std::filesystem::path& data) {
    const double best = std::min({secondsToTitle(data), secondsToTitle(data), secondsToTitle(data)});
    return std::isinf(best) ? Findings() : Findings{{Row::Start, best, "the best of three"}};
}

void showTitleAndEnd(const std::filesystem::path& data) {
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
