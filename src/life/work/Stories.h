#pragma once

#include <span>
#include <string>
#include <vector>

#include "engine/scene/Routine.h"

// A small scene with a colleague or a classmate, after hours. It belongs to a step of the friendship, and is told once
// in a run. After the first, each waits between two questions of the friend's messages.
struct Story {
    int friendNumber, step;
    Routine (*play)();

    bool due(int hoursTogether, std::span<const int> hoursOfSteps) const;
    Routine tell() const;
};

// In letters of this size, and without a change of pose. The talk goes on beside the scene until that awaits it.
Running talkAs(const class EmtyNPC& speaker, std::vector<std::string> lines, int size = 10);
