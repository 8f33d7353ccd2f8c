#pragma once

#include "engine/scene/Object.h"

class Monster;

// Who lives in a part of the forest, and how many of them
struct Den {
    const char* monster;  // its template
    int fewest, most;
    std::optional<int> use = {};  // where they drop something else than usual
};
inline constexpr Den jelliesInRain{"creatures/isMonster2", 1, 3}, snowmenInSnow{"creatures/isMonSnowman", 1, 3};
inline constexpr Den caveDens[]{{"creatures/isMonMushroom", 3, 5},
                                {"creatures/isMonster2", 5, 9, 2},
                                {"creatures/isMonSnowman", 5, 9, 1},
                                {"creatures/isMonZombi", 5, 9}};

void populate(const Den& den, Object& wildlife, std::vector<Vec2> spots);  // each on a spot of its own
Monster& spawnMonster(const char* kind, Object& wildlife, Vec2 spot);      // which wanders off
