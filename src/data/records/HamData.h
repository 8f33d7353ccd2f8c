#pragma once

#include "data/save/Members.h"

// The hamster of the autumn event
struct HamData {
    float Ham_Hungry = 25;
    float Ham_Fun = 25;
    float Ham_Wash = 25;
    float Ham_Clean = 25;
    float HamGrow = 0;

    MEMBERS(Ham_Hungry, Ham_Fun, Ham_Wash, Ham_Clean, HamGrow);
};
