#pragma once

#include <array>

#include "data/save/Members.h"

// Play time and the timers that run by the real clock, in seconds
struct PlayTimeData {
    int PlayTime = 0;       // since LoginTime
    int QuestPlayTime = 0;  // since the monthly quests began anew
    int SpecUpTime = 0;     // towards the next heart
    int SpecUpHeart = 3;

    // Until the next free gift
    int Time_SpecHeart = 0;
    int Time_AlbaAd = 0;      // the quick gig
    int Time_AlbaAd_gem = 0;  // gems beside it
    int Time_DessMallAd = 0;  // costumes
    int Time_PetMallAd = 0;   // pet accessories
    int Time_PetClubAd = 0;   // a pet
    int Time_ItemMallAd = 0;
    int Time_NewGetCos = 0;  // counts up
    int Time_Sparrow = 0;

    // Until the road or event opens again
    int Time_Alchemy = 0;     // the pet meadow
    int Time_Dungeon = 0;     // the caves
    int Time_EventAlien = 0;  // the outing of the month's event

    float Setpet_Hungry = 0;       // unused
    int Setpet_PetFood_ex = 5000;  // pet food in stock
    float Setpet_PetLove = 0;      // unused

    int TreeTime = 0;                // the gem tree is ripe at 600
    std::array<int, 4> FieldTime{};  // until each mushroom field can be harvested

    int daysPassed = 0;  // of an absence for which nobody has welcomed the player back

    MEMBERS(PlayTime, QuestPlayTime, SpecUpTime, SpecUpHeart, Time_SpecHeart, Time_AlbaAd, Time_AlbaAd_gem,
            Time_DessMallAd, Time_PetMallAd, Time_PetClubAd, Time_ItemMallAd, Time_NewGetCos, Time_Sparrow,
            Time_Alchemy, Time_Dungeon, Time_EventAlien, Setpet_Hungry, Setpet_PetFood_ex, Setpet_PetLove, TreeTime,
            FieldTime, daysPassed);
};
