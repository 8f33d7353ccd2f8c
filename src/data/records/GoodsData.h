#pragma once

#include <cstdint>
#include <string>

#include "data/save/Members.h"

// Money, gems, stars, tickets and points
struct GoodsData {
    double Me_isMoney = 5'000'000;  // may be negative
    int Me_isGem = 0;
    int Me_isStar = 0;

    int Ticket_Cos = 0;
    int Ticket_PetCos = 0;
    int Ticket_Pet = 0;
    int Ticket_CosSP = 0;
    int Ticket_CosSP2 = 0;
    int Ticket_PetCosSP = 0;
    int Ticket_PetSP = 0;
    int Ticket_PetSP2 = 0;

    int Quest3_Egg = 0;                 // today's eggs of the bird event
    int MiniPoint = 0;                  // each is a game at the pet contest
    std::string TodayMiniPointGetTime;  // when the free points were last renewed
    bool MiniGameGet_today = false;     // today's first free points are taken
    bool MiniGameGet_ads = false;       // and the second
    int MiniGameEx = 0;                 // games played

    // In this run
    std::int64_t TotalUseMoney = 0;
    std::int64_t TotalGetMoney = 0;

    MEMBERS(Me_isMoney, Me_isGem, Me_isStar, Ticket_Cos, Ticket_PetCos, Ticket_Pet, Ticket_CosSP, Ticket_CosSP2,
            Ticket_PetCosSP, Ticket_PetSP, Ticket_PetSP2, Quest3_Egg, MiniPoint, TodayMiniPointGetTime,
            MiniGameGet_today, MiniGameGet_ads, MiniGameEx, TotalUseMoney, TotalGetMoney);
};
