/*
 * Describes a pet by species, parts, affection and rank, and keeps the records in one program-wide
 * table with string keys.
 */
#pragma once

#include <string>

#include "data/save/Dictionary.h"
#include "data/save/Members.h"

struct PetData {
    NullWhenEmpty<std::string> Kind;
    NullWhenEmpty<std::string> Name;
    // Also the pet's key in PetDataDic, so the two must agree.
    NullWhenEmpty<std::string> Code;
    int Num = 0;  // species
    int Gender = 0;
    int Head = 0;
    int Body = 0;
    int Leg = 0;
    int Wing = 0;
    int Tail = 0;
    float Love = 0;
    int Acc = 0;
    int Rank = 0;
    bool SP = false;  // a favourite, which cannot be let go

    MEMBERS(Kind, Name, Code, Num, Gender, Head, Body, Leg, Wing, Tail, Love, Acc, Rank, SP);
};

// By the pet's code
struct PetList {
    static inline Dictionary<std::string, PetData> PetDataDic;
};
