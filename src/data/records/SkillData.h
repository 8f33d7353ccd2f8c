#pragma once

#include <cstdint>

#include "data/save/Members.h"

// Five hobbies and five skills, of this run
struct SkillData {
    std::int64_t D_Netple = 0;   // watching series
    std::int64_t D_Youtube = 0;  // making videos
    std::int64_t D_Instar = 0;   // posting photos
    std::int64_t D_Twitter = 0;  // posting lines
    std::int64_t D_Game = 0;

    std::int64_t S_Cook = 0;
    std::int64_t S_Clean = 0;
    std::int64_t S_Talking = 0;
    std::int64_t S_Study = 0;
    std::int64_t S_Power = 0;

    MEMBERS(D_Netple, D_Youtube, D_Instar, D_Twitter, D_Game, S_Cook, S_Clean, S_Talking, S_Study, S_Power);
};
