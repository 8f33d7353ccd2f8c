#pragma once

#include <string>
#include <vector>

#include "data/save/Members.h"

// Needs and energy, the farm plots and the slots of the pet centre
struct StatData {
    float St_isHungry = 0;  // fullness
    float St_isFun = 0;
    float St_isClean = 0;
    float isEnergy = 1000;

    // By farm plot
    std::vector<int> FramGrow;
    std::vector<int> FramKind;  // the crop, an item; below 1: nothing grows there
    int FarmGet = 0;            // crops harvested

    // By slot of the pet centre
    std::vector<int> PetCenterTime = {-1, -1, -1};  // weeks left, -1: the slot is free
    std::vector<std::string> PetCenterPet = {"", "", ""};

    std::string MiniGame_petUid;  // the pet entered in the contest

    MEMBERS(St_isHungry, St_isFun, St_isClean, isEnergy, FramGrow, FramKind, FarmGet, PetCenterTime, PetCenterPet,
            MiniGame_petUid);
};
