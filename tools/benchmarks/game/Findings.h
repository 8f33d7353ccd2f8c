#pragma once

#include <functional>
#include <string>
#include <vector>

// The rows of the table that tools/bench prints
enum class Row { Opening, Language, Tick, Frame, DrawCalls, Start, EmptyStart, Life, LongestTick, Memory, Growth };

struct Finding {
    Row row;
    double value;
    std::string where;
};
using Findings = std::vector<Finding>;

// Measures in a process of its own, in which nothing has been read or opened before. Throws what went wrong there.
Findings apart(const std::function<Findings()>& measure);
