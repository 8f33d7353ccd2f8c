#pragma once

#include <array>
#include <vector>

#include "data/save/Dictionary.h"
#include "data/save/Members.h"

// What was collected with a sweetheart in all runs: answers to the four kinds of love talk, and memories of dates
struct NpcloveData {
    std::vector<int> Greeting;
    std::vector<int> Affection;
    std::vector<int> Emotion;
    std::vector<int> Daily;
    std::vector<int> Memory;
    std::array<bool, 4> reward{};  // by kind of line: paid for the full set
    bool Ending = false;           // a run ended as a couple

    MEMBERS(Greeting, Affection, Emotion, Daily, Memory, reward, Ending);
};

// By person
struct NpcloveList {
    static inline Dictionary<int, NpcloveData> NpcloveDataDic;
};
