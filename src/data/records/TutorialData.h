#pragma once

#include <array>

#include "data/save/Members.h"

// What the guide has shown already: a flag for each lesson, or for each of its steps
struct TutorialData {
    bool StartDone = false;  // the opening has been
    bool FirstDone = false;  // the prologue has been, too

    std::array<bool, 2> Tuto6_MoveHouse{};
    std::array<bool, 2> Tuto7_PetDraw{};
    std::array<bool, 2> Tuto8_PetWaer{};
    std::array<bool, 2> Tuto9_Petfeed{};
    std::array<bool, 3> Tuto10_PetCosWear{};
    std::array<bool, 2> Tuto11_GradeGet{};
    std::array<bool, 10> Tuto12_Love{};  // only the first is used
    std::array<bool, 5> Tuto13_Farm1{};
    bool StoryTuto_FirstReg = false;

    std::array<bool, 2> Tuto_FoodRecipe{};
    std::array<bool, 2> Tuto_SpecUp{};
    std::array<bool, 2> Tuto_Quest{};
    int Tuto_SpecUpEX = 0;  // draws made before the second step of Tuto_SpecUp
    bool Tuto_Potion = false;
    bool Tuto_Item = false;
    bool Tuto_Weapon = false;
    bool Tuto_Farm = false;
    bool Tuto_Univ = false;
    bool Tuto_Fishing = false;
    std::array<bool, 7> Tuto_club{};

    bool ShortTuto_Cos = false;
    bool ShortTuto_Quest = false;
    bool ShortTuto_Specup = false;
    bool ShortTuto_Info = false;
    bool ShortTuto_FirstLov = false;
    bool ShortTuto_Roomate = false;
    bool Tuto_ArenaUFO = false;

    // Has swapped numbers with each of friends 6 to 12 in this run
    bool Tuto_NPCMessage6 = false;
    bool Tuto_NPCMessage7 = false;
    bool Tuto_NPCMessage8 = false;
    bool Tuto_NPCMessage9 = false;
    bool Tuto_NPCMessage10 = false;
    bool Tuto_NPCMessage11 = false;
    bool Tuto_NPCMessage12 = false;

    MEMBERS(StartDone, FirstDone, Tuto6_MoveHouse, Tuto7_PetDraw, Tuto8_PetWaer, Tuto9_Petfeed, Tuto10_PetCosWear,
            Tuto11_GradeGet, Tuto12_Love, Tuto13_Farm1, StoryTuto_FirstReg, Tuto_FoodRecipe, Tuto_SpecUp, Tuto_Quest,
            Tuto_SpecUpEX, Tuto_Potion, Tuto_Item, Tuto_Weapon, Tuto_Farm, Tuto_Univ, Tuto_Fishing, Tuto_club,
            ShortTuto_Cos, ShortTuto_Quest, ShortTuto_Specup, ShortTuto_Info, ShortTuto_FirstLov, ShortTuto_Roomate,
            Tuto_ArenaUFO, Tuto_NPCMessage6, Tuto_NPCMessage7, Tuto_NPCMessage8, Tuto_NPCMessage9, Tuto_NPCMessage10,
            Tuto_NPCMessage11, Tuto_NPCMessage12);
};
