#pragma once

#include <array>
#include <vector>

#include "data/save/Dictionary.h"
#include "data/save/Members.h"

// Lines and memories collected with a sweetheart
struct NpcloveData {
    std::vector<int> Greeting;
    std::vector<int> Affection;
    std::vector<int> Emotion;
    std::vector<int> Daily;
    std::vector<int> Memory;
    std::array<bool, 4> reward{};  // by kind of line: paid for the full set
    bool Ending = false;

    MEMBERS(Greeting, Affection, Emotion, Daily, Memory, reward, Ending);
};

// By person
struct NpcloveList {
    static inline Dictionary<int, NpcloveData> NpcloveDataDic;
};
