#include <benchmark/benchmark.h>

#include <random>

#include "engine/drawing/Camera.h"
#include "engine/drawing/DrawList.h"
#include "engine/drawing/SceneDrawing.h"
#include "engine/platform/App.h"
#include "engine/scene/Scene.h"
#include "engine/world/Contacts.h"
#include "engine/world/Sprite.h"
#include "figures/ways/PathFinder.h"

namespace {

struct Strolling : Component {
    void tick() override {
        const Vec2 here = object().position();
        object().setPosition({here.x > 20 ? -20 : here.x + 0.05f, here.y});
    }
};

Routine waitAndWait(double time) {
    for (;;) co_await seconds(time);
}

// A busy place: 2,000 sprites, 300 of them moving, and 500 waiting routines. The goal is 0.05 ms.
void tick(benchmark::State& state) {
    Scene stage;
    Contacts touch;
    Object& place = stage.root().add("place");
    for (int i = 0; i < 2000; ++i) {
        Object& sprite = place.add("sprite");
        sprite.setPosition({i * 7 % 400 / 10.f - 20, i % 40 - 20.f});
        if (i < 300) sprite.add<Strolling>();
        if (i < 360) {
            auto& collider = sprite.add<Collider>();
            collider.trigger = true;
            collider.carried = i < 300;
        }
        if (i < 500) sprite.start(waitAndWait(0.5 + i * 0.01));
    }
    for (auto _ : state) {
        stage.tick();
        for (auto& sprite : place.children()) benchmark::DoNotOptimize(sprite->toWorld());
    }
}
BENCHMARK(tick)->Unit(benchmark::kMicrosecond);

// A town that fills the ground of a place: blocks of houses with lanes between them. The goal is 0.1 ms a path.
void path(benchmark::State& state, const WayRules& rules) {
    Scene stage;
    Contacts touch;
    std::mt19937 random(1);
    for (int x = firstCell.x + 2; x < lastCell.x; x += 5)
        for (int y = firstCell.y + 2; y < lastCell.y; y += 4) {
            Object& house = stage.root().add("house");
            house.layer = Layer::Wall;
            house.setPosition(Cell{x, y}.middle());
            house.add<Collider>().size = {random() % 3 ? 3.f : 5.f, random() % 3 ? 2.f : 3.f};
        }
    auto somewhere = [&] {
        for (;;)
            if (const Cell cell{static_cast<int>(random() % 67) - 32, static_cast<int>(random() % 49) - 24};
                isFree(cell, playerWays))
                return cell;
    };
    std::vector<std::pair<Cell, Cell>> walks(500);
    for (auto& [from, to] : walks) from = somewhere(), to = somewhere();

    std::size_t next = 0;
    for (auto _ : state) {
        const auto [from, to] = walks[next++ % walks.size()];
        benchmark::DoNotOptimize(findPath(from, to, rules));
    }
}
BENCHMARK_CAPTURE(path, player, playerWays)->Unit(benchmark::kMicrosecond);
BENCHMARK_CAPTURE(path, townsperson, townspersonWays)->Unit(benchmark::kMicrosecond);

// What the main thread does for a frame of a busy place, before the graphics card has its turn.
void frame(benchmark::State& state) {
    App game(App::Fixed{});
    Object& place = *scene().root().find("world");
    for (int i = 0; i < 2000; ++i) {
        Object& object = place.add("sprite");
        object.setPosition({i * 7 % 270 / 20.f - 6.75f, i % 240 / 10.f - 12});
        object.add<Sprite>().show("IconSprite", i % 166);
    }
    game.picture();  // makes the pictures
    DrawList list;
    for (auto _ : state) {
        list.begin({1080, 1920});
        list.setView(camera().toPixels());
        drawWorld(list, place);
    }
    state.counters["draw calls"] = list.batches().size();
}
BENCHMARK(frame)->Unit(benchmark::kMicrosecond);

// From the start to the first picture in the window. The goal is 500 ms.
void start(benchmark::State& state) {
    for (auto _ : state) {
        try {
            App game;
            scene().root().after(0, [&] { game.quit(); });
            game.run();
        } catch (const std::exception& error) {
            state.SkipWithError(error.what());  // no desktop
            break;
        }
    }
}
BENCHMARK(start)->Unit(benchmark::kMillisecond)->Iterations(1);

}  // namespace

BENCHMARK_MAIN();
