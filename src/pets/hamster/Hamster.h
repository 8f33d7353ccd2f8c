#pragma once

// The rules of October's hamster

#include <array>

#include "data/records/HamData.h"

namespace Hamster {

enum Stage { Baby, Kid, Teen };
enum Care { Eat, Play, Wash, Clean };

inline constexpr std::array needs{&HamData::Ham_Hungry, &HamData::Ham_Fun, &HamData::Ham_Wash, &HamData::Ham_Clean};
inline constexpr float full = 50, low = 10, grownUp = 1000;
inline constexpr int liked = 10, disliked = 5;  // what care is worth

Stage HamGrowCal(const HamData& hamster);
int drawScore(Stage stage, Care care);
bool finish(HamData& hamster, Care care, int score);  // says whether it has grown up; it is a baby again then

struct Mood {
    int icon, sentence;
    bool operator==(const Mood&) const = default;
};
Mood moodOf(const HamData& hamster);

}  // namespace Hamster
