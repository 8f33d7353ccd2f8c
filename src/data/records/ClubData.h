#pragma once

#include <array>
#include <string>

#include "data/save/Members.h"

// Clubs and busking, small talk, and the farm market
struct ClubData {
    std::array<float, 4> EX{};  // by song: practice, 30 is all of it
    int Music = 0;
    int Done = 0;  // taps in training

    std::array<int, 2> FarmAlpaca = {-1, -1};
    std::string LastTime_Hasugu;  // when the farm market was last restocked
    bool Today_eventBuy = false;
    bool Today_EndingBuy = false;

    std::array<int, 40> STalk_step{};  // by small talk: 5 and more is finished
    std::array<int, 40> STalk_cm{};    // by small talk: the answer given, 1 or 2
    bool WeekSTalk = false;

    MEMBERS(EX, Music, Done, FarmAlpaca, LastTime_Hasugu, Today_eventBuy, Today_EndingBuy, STalk_step, STalk_cm,
            WeekSTalk);
};
