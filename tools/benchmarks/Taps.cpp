#include <benchmark/benchmark.h>

#include "data/save/DataManager.h"
#include "engine/drawing/Camera.h"
#include "engine/platform/App.h"
#include "engine/platform/DataFolder.h"
#include "engine/ui/Canvas.h"
#include "hub/ControllCenter.h"
#include "hub/Game.h"
#include "hub/start/TapToStart.h"
#include "phone/PhoneControll.h"
#include "world/player/GameManager.h"
#include "world/player/isPlayerState.h"
#include "world/travel/MapManager.h"

namespace {

void play(App& app, double seconds) {
    for (int tick = 0; tick < seconds * 60; ++tick) app.tick();
}

// All over Main Street, from its middle: what is tapped there, and where that leads. The goal is 2 ms.
void tapOnTheStreet(benchmark::State& state) {
    const std::filesystem::path folder = "/dev/shm/dandelion-bench";
    setDataFolder(folder);
    {
        App app(App::Fixed{});
        Game game;
        game.open();
        play(app, 1);
        saved().Tutodata.StartDone = saved().Tutodata.FirstDone = true;
        hub().title->Btn_TaptoStart();
        play(app, 5);
        hub().PC_->_Exit();
        hub().MM->VillageCheck(PlaceId::MainStreet);
        play(app, 5);
        int spot = 0;
        for (auto _ : state) {
            state.PauseTiming();
            GameManager::GM_->StopCor();
            hub().Player_isMe->object().setWorldPosition({6, -16});
            play(app, 0.2);
            const Vec2 place{spot * 7 % 13 - 0.3f, spot * 5 % 21 - 24.f};
            ++spot;
            state.ResumeTiming();
            canvas().touch.toWorld({.kind = Pointer::Down, .at = camera().toPixels(place)});
        }
    }
    std::filesystem::remove_all(folder);
}
BENCHMARK(tapOnTheStreet)->Unit(benchmark::kMicrosecond)->Iterations(13 * 21);

}  // namespace
