#pragma once

#include <string>

#include "data/save/Members.h"

// The pet that is being bred. Its file has room for low-memory warnings, too, which only phones give.
struct BrideData {
    std::string Kind;
    int Num = 0;
    int Head = 0;
    int Body = 0;
    int Leg = 0;
    int Wing = 0;
    int Tail = 0;
    int Week = -1;  // weeks left, 0: it hatches when the player comes to the breeder, -1: there is none
    int Rank = 0;
    int Ex = 0;          // breedings so far
    bool super = false;  // a super pet has hatched

    // Unused, but part of the file
    int LowMemoryCount = 0;
    std::string LastLowMemoryUtc;
    int MemTotalUsedMB = -1;
    int MemAllocatedMB = -1;
    int MemReservedMB = -1;
    int MemMonoUsedMB = -1;
    int MemMonoHeapMB = -1;

    int LowMemoryStep = 0;
    int AppliedFps = -1;
    float AppliedScale = 1;
    int AppliedQualityLevel = -1;
    std::string LowMemoryContext;

    MEMBERS(Kind, Num, Head, Body, Leg, Wing, Tail, Week, Rank, Ex, super, LowMemoryCount, LastLowMemoryUtc,
            MemTotalUsedMB, MemAllocatedMB, MemReservedMB, MemMonoUsedMB, MemMonoHeapMB, LowMemoryStep, AppliedFps,
            AppliedScale, AppliedQualityLevel, LowMemoryContext);
};
