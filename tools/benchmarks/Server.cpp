#include <benchmark/benchmark.h>
#include <fmt/format.h>

#include <filesystem>
#include <nlohmann/json.hpp>

#include "server/Server.h"
#include "server/base/Database.h"
#include "server/base/Http.h"

namespace {

// On a real disk: a save counts when it has been flushed.
struct Bench {
    explicit Bench(const std::string& name) : folder(std::filesystem::temp_directory_path() / ("dandelion-" + name)) {}

    const std::filesystem::path folder;
    const bool made = std::filesystem::create_directory(folder);
    const std::string database = folder / "bench.db";
    const server::Server running{{.database = database}};

    ~Bench() { std::filesystem::remove_all(folder); }
};

// Of a million entries, over HTTP. The goal is 10 ms.
void top25(benchmark::State& state) {
    const Bench bench("board");
    server::Connection(bench.database)
        .run(R"(WITH RECURSIVE n(i) AS (SELECT 1 UNION ALL SELECT i + 1 FROM n WHERE i < 1000000)
                INSERT INTO documents SELECT 'rankings/Money', 'user' || i, printf('%020d_0000000000', i * 7919 % 1000003),
                json_object('score', i * 7919 % 1000003, 'userName', 'Ann') FROM n)");
    for (auto _ : state) server::fetch(bench.running.address() + "/rankings/Money.json?orderBy=rankSort&last=25");
}
BENCHMARK(top25)->Unit(benchmark::kMillisecond)->UseRealTime()->Iterations(500);

// Thirty entries with 100 kB in all, each time different, from four players at once. The goal is 200 a second.
void cloudSave(benchmark::State& state) {
    static const Bench bench("saves");
    const std::string address = bench.running.address();
    const auto session = nlohmann::json::parse(server::fetch(address + "/auth/anonymous", {.method = "POST"}).body);
    std::string games[2];
    for (int version : {0, 1}) {
        nlohmann::json game;
        for (int file = 0; file < 30; ++file)
            for (int key = 0; key < 110; ++key)
                game[std::to_string(file)]["data"].push_back({{"Key", key}, {"Value", {{"Rank", version}}}});
        games[version] = game.dump();
    }
    const std::string node = fmt::format("{}/users/{}.json", address, session["user"].get<std::string>());
    int saves = 0;
    for (auto _ : state)
        if (server::fetch(node, {.method = "PATCH", .token = session["token"], .body = games[++saves % 2]}).status !=
            200)
            state.SkipWithError("refused");
    state.SetItemsProcessed(saves);
}
BENCHMARK(cloudSave)->Unit(benchmark::kMillisecond)->UseRealTime()->Threads(4)->Iterations(200);

}  // namespace
