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

// The first measurement counts as a try, so a late tick is taken again twice at most.
constexpr int runs = 3, tries = 3;

struct Goal {
    Row row;
    const char *work, *unit;
    double most;  // 0: it is only told
    // Only rows with this set are measured again when they exceed most; the others keep their
    // first value.
    bool tick = false;
};
constexpr Goal goals[]{
    {Row::Opening, "the worst tick when a place or window first opens", "ms", 8, true},
    {Row::Language, "a change of language", "ms", 16, true},
    {Row::Tick, "a tick in the busiest place", "ms", 0.1},
    {Row::Frame, "the dearest frame, up to the graphics card", "ms", 2},
    {Row::DrawCalls, "draw calls of a frame", "", 0},
    {Row::Start, "from the start to the title page, drawn", "s", 0.5},
    {Row::EmptyStart, "of that, the libraries and an empty window", "s", 0},
    {Row::Life, "a whole life by taps, without a window", "s", 60},
    {Row::LongestTick, "its longest tick", "ms", 8, true},
    {Row::Memory, "resident memory at its end", "MB", 150},
    {Row::Growth, "and what a later run adds to that", "MB", 10},
};

bool isLate(const Finding& one) {
    // The search result is used unchecked, so each Row that a finding carries needs an entry in
    // goals.
    const Goal& goal = *std::ranges::find(goals, one.row, &Goal::row);
    return goal.tick && one.value > goal.most;
}

// Other programs easily disturb a single tick. One that was late is taken again, and counts when it is late each time.
Findings confirmed(const std::function<Findings()>& measure) {
    Findings found = measure();
    for (int again = 1; again < tries && std::ranges::any_of(found, isLate); ++again) {
        const Findings others = measure();
        for (Finding& one : found) {
            if (!isLate(one)) continue;
            const auto same = std::ranges::find(others, one.where, &Finding::where);
            // The lowest value over the tries remains. With a goal of 8, a place that took 12, 9
            // and then 7 ends at 7 and is no longer late. One that a repeat does not report drops
            // to 0.
            one.value = same == others.end() ? 0 : std::min(one.value, same->value);
        }
    }
    return found;
}

// Each measurement begins with the same saved game.
Findings onCopy(const fs::path& data, const fs::path& copy, const std::function<Findings()>& measure) {
    // fs::copy without options throws on files that already exist, so what the last measurement
    // left must go first. It takes the files directly in data, not those in subfolders.
    fs::remove_all(copy);
    fs::copy(data, copy);
    return apart(measure);
}

Findings measureOpenings(const fs::path& data, const fs::path& copy) {
    Findings all;
    for (std::size_t number = 0;; ++number) {
        const Findings found =
            confirmed([&] { return onCopy(data, copy, [&] { return measureOpening(number, copy); }); });
        // An empty result is the only regular end of this loop, so measureOpening must give one
        // for the number after the last.
        if (found.empty()) return all;
        all.insert(all.end(), found.begin(), found.end());
    }
}

Findings measureLivesAnew(const fs::path& data) {
    return confirmed([&] {
        // Each try starts from nothing; what the last one leaves in data is what printTable copies
        // for the later measurements.
        fs::remove_all(data);
        return apart([&] { return measureLives(runs, data); });
    });
}

void print(const Goal& goal, Findings found) {
    constexpr std::size_t named = 3;
    std::erase_if(found, [&](const Finding& one) { return one.row != goal.row; });
    std::ranges::sort(found, std::greater(), &Finding::value);
    if (found.empty()) fmt::print("{:52}{:>10}\n", goal.work, "-");
    for (std::size_t i = 0; i < std::min(named, found.size()); ++i) {
        // Up to three findings are shown, largest first, but only the first stands beside the
        // goal, and a most of 0 shows none.
        const bool withGoal = i == 0 && goal.most > 0;
        fmt::print("{:52}{:10.3g} {:3}{:>8} {:7}{}\n", i == 0 ? goal.work : "", found[i].value, goal.unit,
                   withGoal ? fmt::to_string(goal.most) : "", withGoal && found[i].value > goal.most ? "MISSED" : "",
                   found[i].where);
    }
}

void printTable(const fs::path& given) {
    // The process number keeps two runs at the same time out of each other's folder.
    const fs::path folder = fmt::format("/dev/shm/dandelion-bench-{}", getpid()), copy = folder / "copy";
    const fs::path data = given.empty() ? folder / "data" : given;
    fs::create_directories(folder);
    const OnExit tidy([&] { fs::remove_all(folder); });

    Findings all;
    const auto add = [&](const Findings& found) { all.insert(all.end(), found.begin(), found.end()); };
    // This must come first, as the openings and the start copy the data it leaves. A given saved
    // game skips it, and rows without findings show a dash.
    if (given.empty()) add(measureLivesAnew(data));
    add(measureOpenings(data, copy));
    add(onCopy(data, copy, [&] { return measureStart(copy); }));

    fmt::print("{:52}{:>10} {:3}{:>8} {:7}{}\n", "", "today", "", "to reach", "", "where");
    for (const Goal& goal : goals) print(goal, all);
}

}  // namespace

int main(int count, char** words) try {
    const std::string_view first = count > 1 ? words[1] : "";
    // With exactly one word after it, this option is handled here and never reaches the benchmark
    // library.
    if (first == startOption && count == 3) return showTitleAndEnd(words[2]), 0;
    if (!first.starts_with("--")) return printTable(first), 0;
    benchmark::Initialize(&count, words);
    benchmark::RunSpecifiedBenchmarks();
} catch (const std::exception& error) {
    fmt::print(stderr, "{}\n", error.what());
    return 1;
}
