#pragma once

#include "data/save/Members.h"

// October's hamster, and June's plant, whose water is the hamster's fullness
struct HamData {
    float Ham_Hungry = 25;
    float Ham_Fun = 25;
    float Ham_Wash = 25;
    float Ham_Clean = 25;
    float HamGrow = 0;
    float PlantGrow = 0;

    MEMBERS(Ham_Hungry, Ham_Fun, Ham_Wash, Ham_Clean, HamGrow, PlantGrow);
};
