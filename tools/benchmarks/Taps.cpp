#include <benchmark/benchmark.h>

#include "NewHome.h"
#include "engine/ui/Canvas.h"
#include "hub/ControllCenter.h"
#include "world/player/GameManager.h"
#include "world/player/isPlayerState.h"
#include "world/travel/MapManager.h"

namespace {

// All over Main Street, from its middle: what is tapped there, and where that leads. The goal is 2 ms.
void tapOnTheStreet(benchmark::State& state) {
    NewHome home;
    hub().MM->VillageCheck(PlaceId::MainStreet);
    home.play(5);
    int spot = 0;
    for (auto _ : state) {
        state.PauseTiming();
        GameManager::GM_->StopCor();
        hub().Player_isMe->object().setWorldPosition({6, -16});
        home.play(0.2);
        const Vec2 place{spot * 7 % 13 - 0.3f, spot * 5 % 21 - 24.f};
        ++spot;
        state.ResumeTiming();
        canvas().touch.toWorld(place);
    }
}
BENCHMARK(tapOnTheStreet)->Unit(benchmark::kMicrosecond)->Iterations(13 * 21);

}  // namespace
