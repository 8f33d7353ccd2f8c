#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "data/save/Members.h"

// A potion of the travelling merchant
struct PotionOffer {
    int ItemUID = 0;
    bool Bool_Soldout = false;

    MEMBERS(ItemUID, Bool_Soldout);
};

// The character: its looks, its place in the calendar, its pets at hand and what it has done
struct CharacterData {
    std::string Me_Name;
    int Me_Reg = 0;     // runs completed before this one
    int Me_Myboom = 0;  // what the character is crazy about just now, 0 to 9

    // Room bought beyond the usual limits
    int PetFoodMax = 0;
    int PetMax = 0;
    int FoodMax = 0;

    // Worn and placed things by uid
    int Cos_isMyHair = 0;
    int Cos_isMyCostume = 0;
    int Cos_isMyAcc = 0;
    int NowDeskItem = 0;
    int NowTVItem = 0;
    int Cos_isBird = 0;
    std::vector<int> Cos_GetBird = {0};
    std::vector<int> CreatureList;  // creatures in the room, four at most

    int Club = -1;
    int PlusDo = 0;                                   // more points for each hobby gain, from the screen club
    int PlusAb = 0;                                   // more points for each skill gain, from the skill club
    std::vector<int> ClubEx = {0, 0, 0, 0, 0, 0, 0};  // by club: times joined in this run

    int isDayTotal = 3;  // turns played in all runs
    int isDay = 8;       // turn of this run; life begins in March, week 1, when the university opens
    int isWeather = 0;   // 0 clear, 1 snow, 2 rain

    int Roommate = -1;
    bool VacationSelect = false;  // the plan for this vacation is made
    int isVacation = 0;           // see Vacation in data/tables/Year.h
    bool BoostAlba = false;       // noted with the plan to work, and read by nobody: the holidays pay more anyway
    int BoostFarm = 0;            // seconds that the egg hunt of this vacation lasts longer
    bool FarmFinish = false;      // the eggs of this vacation are paid

    std::vector<int> FoodInfo;             // one entry a portion
    std::vector<std::string> EventCoupon;  // codes of event coupons and of presents on the notice board

    // Pets taken along, by code: at home, to jobs and to university, with three presets each
    std::vector<std::string> PlayerPetInfo, PlayerPetInfo_alba, PlayerPetInfo_uni;
    int PlayerPetPreset = 1;
    int PlayerPetPreset_alba = 1;
    int PlayerPetPreset_uni = 1;
    std::vector<std::string> PlayerPetInfo_set1, PlayerPetInfo_set2, PlayerPetInfo_set3;
    std::vector<std::string> PlayerPetInfo_alba_set1, PlayerPetInfo_alba_set2, PlayerPetInfo_alba_set3;
    std::vector<std::string> PlayerPetInfo_uni_set1, PlayerPetInfo_uni_set2, PlayerPetInfo_uni_set3;

    std::int64_t UFOArean = 0;  // best arena score
    std::int64_t AreanEx = 0;   // arena matches

    // What changes from week to week
    int FishPrice = 5000;                     // what one brings, drawn in the third week of each month
    std::int64_t lottoPrice = 1'000'000'000;  // the first prize of the scratch cards
    int TodayloEx = 0;                        // scratch cards bought this week
    int TodayAlpaEx = 0;                      // creature boxes bought this week

    // In all runs
    std::int64_t TrashEx = 0;   // litter picked up
    std::int64_t AlpacaEx = 0;  // creature boxes opened
    std::int64_t AniverEx = 0;  // anniversary stamps held
    std::int64_t GymEx = 0;     // seconds of training
    std::int64_t StudyEx = 0;   // seconds of study, bought like those

    int ItemAdsFoodWeek = 0;  // weeks until the item shop gives free food again
    int FarmEx = 0;           // farm plots owned
    int PetcentadsWeek = 0;   // weeks left of the pet centre's boost
    int HairDrowEx = 0;       // draws left in the new-hair event

    std::vector<int> Fish_pond;         // four at most
    std::vector<int> AnimalFarm;        // in the yard
    std::vector<bool> AnimalIngrCheck;  // by animal of AnimalFarm: this week's produce is taken

    bool RunOver = false;  // the last bills are paid: only the graduation is left

    // Who waits at the garden gate
    int GateVisitor = -1;  // see Visitor in world/places/GateVisitors.h; -1: nobody
    int GateLook = 0;      // by the table of shopkeepers: which of the sellers it is
    std::vector<PotionOffer> GatePotions;

    MEMBERS(Me_Name, Me_Reg, Me_Myboom, PetFoodMax, PetMax, FoodMax, Cos_isMyHair, Cos_isMyCostume, Cos_isMyAcc,
            NowDeskItem, NowTVItem, Cos_isBird, Cos_GetBird, CreatureList, Club, PlusDo, PlusAb, ClubEx, isDayTotal,
            isDay, isWeather, Roommate, VacationSelect, isVacation, BoostAlba, BoostFarm, FarmFinish, FoodInfo,
            EventCoupon, PlayerPetInfo, PlayerPetInfo_alba, PlayerPetInfo_uni, PlayerPetPreset, PlayerPetPreset_alba,
            PlayerPetPreset_uni, PlayerPetInfo_set1, PlayerPetInfo_set2, PlayerPetInfo_set3, PlayerPetInfo_alba_set1,
            PlayerPetInfo_alba_set2, PlayerPetInfo_alba_set3, PlayerPetInfo_uni_set1, PlayerPetInfo_uni_set2,
            PlayerPetInfo_uni_set3, UFOArean, AreanEx, FishPrice, lottoPrice, TodayloEx, TodayAlpaEx, TrashEx, AlpacaEx,
            AniverEx, GymEx, StudyEx, ItemAdsFoodWeek, FarmEx, PetcentadsWeek, HairDrowEx, Fish_pond, AnimalFarm,
            AnimalIngrCheck, RunOver, GateVisitor, GateLook, GatePotions);
};
