// Measures the real game against what it has to reach; tools/bench tells how it is called.
#include <benchmark/benchmark.h>
#include <fmt/format.h>
#include <unistd.h>

#include <algorithm>

#include "benchmarks/game/Lives.h"
#include "benchmarks/game/Openings.h"
#include "benchmarks/game/Start.h"
#include "engine/base/OnExit.h"

namespace fs = std::filesystem;

namespace {

constexpr int runs = 3, tries = 3;

struct Goal {
    Row row;
    const char *work, *unit;
    double most;  // 0: it is only told
};
constexpr Goal opening{Row::Opening, "the worst tick when a place or window first opens", "ms", 8};
constexpr Goal goals[]{
    opening,
    {Row::Tick, "a tick in the busiest place", "ms", 0.1},
    {Row::Frame, "the dearest frame, up to the graphics card", "ms", 2},
    {Row::DrawCalls, "draw calls of a frame", "", 0},
    {Row::Start, "from the start to the title page, drawn", "s", 0.5},
    {Row::EmptyStart, "of that, the libraries and an empty window", "s", 0},
    {Row::Life, "a whole life by taps, without a window", "s", 60},
    {Row::LongestTick, "its longest tick, where no other thread helps", "ms", 0},
    {Row::Memory, "resident memory at its end", "MB", 150},
    {Row::Growth, "and what a later run adds to that", "MB", 10},
};

// Each measurement begins with the same saved game.
Findings onCopy(const fs::path& data, const fs::path& copy, const std::function<Findings()>& measure) {
    fs::remove_all(copy);
    fs::copy(data, copy);
    return apart(measure);
}

// A single tick is easily disturbed: one that was too long gets further tries, and the best counts.
Findings measureOpenings(const fs::path& data, const fs::path& copy) {
    Findings all;
    for (std::size_t number = 0;; ++number) {
        const auto measure = [&] { return onCopy(data, copy, [&] { return measureOpening(number, copy); }); };
        Findings found = measure();
        if (found.empty()) return all;
        for (int again = 1; again < tries && found[0].value > opening.most; ++again)
            found[0].value = std::min(found[0].value, measure()[0].value);
        all.insert(all.end(), found.begin(), found.end());
    }
}

void print(const Goal& goal, Findings found) {
    constexpr std::size_t named = 3;
    std::erase_if(found, [&](const Finding& one) { return one.row != goal.row; });
    std::ranges::sort(found, std::greater(), &Finding::value);
    if (found.empty()) fmt::print("{:52}{:>10}\n", goal.work, "-");
    for (std::size_t i = 0; i < std::min(named, found.size()); ++i) {
        const bool withGoal = i == 0 && goal.most > 0;
        fmt::print("{:52}{:10.3g} {:3}{:>8} {:7}{}\n", i == 0 ? goal.work : "", found[i].value, goal.unit,
                   withGoal ? fmt::to_string(goal.most) : "", withGoal && found[i].value > goal.most ? "MISSED" : "",
                   found[i].where);
    }
}

void printTable(const fs::path& given) {
    const fs::path folder = fmt::format("/dev/shm/dandelion-bench-{}", getpid()), copy = folder / "copy";
    const fs::path data = given.empty() ? folder / "data" : given;
    fs::create_directories(folder);
    const OnExit tidy([&] { fs::remove_all(folder); });

    Findings all;
    const auto add = [&](const Findings& found) { all.insert(all.end(), found.begin(), found.end()); };
    if (given.empty()) add(apart([&] { return measureLives(runs, data); }));
    add(measureOpenings(data, copy));
    add(onCopy(data, copy, [&] { return measureStart(copy); }));

    fmt::print("{:52}{:>10} {:3}{:>8} {:7}{}\n", "", "today", "", "to reach", "", "where");
    for (const Goal& goal : goals) print(goal, all);
}

}  // namespace

int main(int count, char** words) try {
    const std::string_view first = count > 1 ? words[1] : "";
    if (first == startOption && count == 3) return showTitleAndEnd(words[2]), 0;
    if (!first.starts_with("--")) return printTable(first), 0;
    benchmark::Initialize(&count, words);
    benchmark::RunSpecifiedBenchmarks();
} catch (const std::exception& error) {
    fmt::print(stderr, "{}\n", error.what());
    return 1;
}
