#pragma once

#include <string>

#include "data/save/Members.h"

// The pet that is being bred. Figures of the last low-memory warning live in the same file.
struct BrideData {
    std::string Kind;
    int Num = 0;
    int Head = 0;
    int Body = 0;
    int Leg = 0;
    int Wing = 0;
    int Tail = 0;
    int Week = -1;  // weeks left, 0: the baby can be picked up, -1: there is none
    int Rank = 0;
    int Ex = 0;  // breedings so far
    bool super = false;

    int LowMemoryCount = 0;
    std::string LastLowMemoryUtc;
    int MemTotalUsedMB = -1;
    int MemAllocatedMB = -1;
    int MemReservedMB = -1;
    int MemMonoUsedMB = -1;
    int MemMonoHeapMB = -1;

    // Unused, but part of the file
    int LowMemoryStep = 0;
    int AppliedFps = -1;
    float AppliedScale = 1;
    int AppliedQualityLevel = -1;
    std::string LowMemoryContext;

    MEMBERS(Kind, Num, Head, Body, Leg, Wing, Tail, Week, Rank, Ex, super, LowMemoryCount, LastLowMemoryUtc,
            MemTotalUsedMB, MemAllocatedMB, MemReservedMB, MemMonoUsedMB, MemMonoHeapMB, LowMemoryStep, AppliedFps,
            AppliedScale, AppliedQualityLevel, LowMemoryContext);
};
