#pragma once

#include <array>

#include "data/save/Members.h"

// The house, the rank of each kind of furniture in it, and what grows and lives outside
struct FurnitureData {
    int HouseLV = 0;  // also the number of the home as a place

    int Fur_isTable = 0;
    int Fur_isBasin = 0;
    int Fur_isDesk = 0;
    int Fur_isSofa = 0;
    int Fur_isToilet = 0;
    int Fur_isWash = 0;
    int Fur_isBath = 0;
    int Fur_isBed = 0;
    int Fur_isTV = 0;
    int Fur_isBookCase = 0;
    int Fur_isWasher = 0;
    int Fur_isPlant = 0;
    int Fur_isRug = 0;
    int Fur_isStand = 0;
    int Fur_isSofaTB = 0;
    int Fur_isCloset = 0;
    int Fur_isIsland = 0;
    int Fur_Recliner = 0;

    // The second room
    int Fur_isRMbed = 0;
    int Fur_isRMdesk = 0;
    int Fur_isRMbook = 0;
    int Fur_isRMstand = 0;
    int Fur_isRMrug = 0;
    int Fur_isRMCloset = 0;
    int Fur_isRMRecliner = 0;

    int Fur_isLivingRug = 0;

    std::array<int, 4> FieldKind{};   // unused: the mushroom fields only have times
    std::array<bool, 6> TreeReset{};  // by tree in the hometown: felled this week
    int chickhomeStep = 0;            // the chicks' tree house grows twice
    int TreeEx = 0;                   // wood given towards its next stage
    int DayEx = 0;                    // unused

    MEMBERS(HouseLV, Fur_isTable, Fur_isBasin, Fur_isDesk, Fur_isSofa, Fur_isToilet, Fur_isWash, Fur_isBath, Fur_isBed,
            Fur_isTV, Fur_isBookCase, Fur_isWasher, Fur_isPlant, Fur_isRug, Fur_isStand, Fur_isSofaTB, Fur_isCloset,
            Fur_isIsland, Fur_Recliner, Fur_isRMbed, Fur_isRMdesk, Fur_isRMbook, Fur_isRMstand, Fur_isRMrug,
            Fur_isRMCloset, Fur_isRMRecliner, Fur_isLivingRug, FieldKind, TreeReset, chickhomeStep, TreeEx, DayEx);
};
