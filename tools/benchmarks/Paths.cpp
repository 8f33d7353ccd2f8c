#include <benchmark/benchmark.h>

#include <random>

#include "engine/scene/Scene.h"
#include "engine/world/Contacts.h"
#include "figures/ways/PathFinder.h"

namespace {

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

}  // namespace
