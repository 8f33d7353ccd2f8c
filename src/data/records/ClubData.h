#pragma once

#include <array>
#include <string>

#include "data/save/Members.h"

// Busking, the small talk of the campus board, the farm's helpers, and the memory counter
struct ClubData {
    std::array<float, 4> EX{};  // by pitch: seconds played there, 30 are asked for
    int Music = 0;              // music points
    int Done = 0;               // money from tips, counted no further than its last card

    std::array<int, 2> FarmAlpaca = {-1, -1};  // creatures that help at the plots and in the yard
    std::string LastTime_Hasugu;               // when the memory counter last began a day
    bool Today_eventBuy = false;               // today's surprise card was bought there
    bool Today_EndingBuy = false;              // and the surprise ending

    std::array<int, 40> STalk_step{};  // by thread: posts answered, 5 is all of them
    std::array<int, 40> STalk_cm{};    // by thread: this week's answer, 1 kind or 2 awkward
    bool WeekSTalk = false;            // a post was answered this week

    MEMBERS(EX, Music, Done, FarmAlpaca, LastTime_Hasugu, Today_eventBuy, Today_EndingBuy, STalk_step, STalk_cm,
            WeekSTalk);
};
