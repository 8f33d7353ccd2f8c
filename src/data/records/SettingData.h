#pragma once

#include <array>
#include <string>
#include <vector>

#include "data/save/Members.h"

// Options, features, and the state of everything that begins anew each real day
struct SettingData {
    std::string Lang = "ENG";

    bool Sort_UpDown_Cos = false;
    int Sort_Kind_Cos = 0;
    bool Sort_UpDown_Pet = false;
    int Sort_Kind_Pet = 0;
    bool Sort_UpDown_Item = false;
    int Sort_Kind_Item = 0;
    bool QuickSpecup = false;
    bool SortAlba_UpDown = false;
    int SortAlba_Kind = 0;

    // Weeks left of the free boosts
    int AdBuff_Speed = 0;
    int AdBuff_Income = 0;

    // Features that every player has. Nobody asks for them but for Buff_SpeedOff
    bool Buff_Ticket = true;
    bool Buff_PetCenter = true;
    bool Buff_UnivBoard = true;
    bool Buff_Creture = true;
    bool Buff_Potion = true;
    bool Buff_Farm = true;
    bool Buff_Cooking = true;
    float Buff_Speed = 1;
    bool Buff_SpeedOff = false;  // the player wants it slow
    float Buff_Income = 30;
    float Buff_Score = 5;
    bool Buff_Gemtree = true;
    bool Buff_GMtree = true;
    bool Buff_Auto = true;
    bool Buff_Ad = true;
    bool Buff_Love = true;
    int Buff_PlusPet = 1;
    int Buff_PlusPotion = 1;
    bool Buff_PreSet = true;
    bool Buff_Ending = true;
    bool Buff_House = true;

    bool Setting_BGM = true;
    bool Setting_EffectSound = true;
    bool Setting_SmallTalk = true;
    bool Setting_RandomBird = false;  // the bird changes its look by itself
    bool Setting_FurPurchase = true;  // furniture is bought without asking again
    bool Setting_Cockroach = false;   // the player would rather not see cockroaches

    // Each LastTime_ is "yyyy-MM-dd HH:mm:ss", or empty before the first time
    std::string LastTime_Phone;
    std::string LoginTime;  // when the game was opened
    std::string LastTime_Notice;
    bool Save_Attend = false;  // today's gifts on the notice board are taken, this one and the next three
    bool Save_WeekendPotion = false;
    bool Save_Holi = false;
    bool Save_Exam = false;
    std::string LastTime_Dressmall;
    std::vector<int> Save_TodayCos = {0, 0, 0};  // hair, clothes, accessory
    std::string LastTime_week7Q;
    bool dailyPac = true;   // unused
    bool week7QPac = true;  // unused
    int week7Q_Day = 1;
    std::array<bool, 7> week7Q_Get{};
    std::array<bool, 7> week7Q_SpeGet{};
    std::string LastTime_Petmall;
    int Save_TodayPetCos = 0;
    bool Save_TodayPet = false;  // taken
    std::string LastTime_Itemmall;
    std::vector<int> Save_TodayItem = {2, 3, 4};
    int Save_TodayitemBuyEx = 0;
    int Save_TodayCSVBuyEx = 0;  // this week, at the corner shop
    std::string LastTime_Quest;

    std::string LastTime_CloudSave = "NoSavedTime";  // with the name of the device
    std::string LastTime_CloudSaveVersion;
    bool ReviewCheck = false;  // thanked for a rating

    MEMBERS(Lang, Sort_UpDown_Cos, Sort_Kind_Cos, Sort_UpDown_Pet, Sort_Kind_Pet, Sort_UpDown_Item, Sort_Kind_Item,
            QuickSpecup, SortAlba_UpDown, SortAlba_Kind, AdBuff_Speed, AdBuff_Income, Buff_Ticket, Buff_PetCenter,
            Buff_UnivBoard, Buff_Creture, Buff_Potion, Buff_Farm, Buff_Cooking, Buff_Speed, Buff_SpeedOff, Buff_Income,
            Buff_Score, Buff_Gemtree, Buff_GMtree, Buff_Auto, Buff_Ad, Buff_Love, Buff_PlusPet, Buff_PlusPotion,
            Buff_PreSet, Buff_Ending, Buff_House, Setting_BGM, Setting_EffectSound, Setting_SmallTalk,
            Setting_RandomBird, Setting_FurPurchase, Setting_Cockroach, LastTime_Phone, LoginTime, LastTime_Notice,
            Save_Attend, Save_WeekendPotion, Save_Holi, Save_Exam, LastTime_Dressmall, Save_TodayCos, LastTime_week7Q,
            dailyPac, week7QPac, week7Q_Day, week7Q_Get, week7Q_SpeGet, LastTime_Petmall, Save_TodayPetCos,
            Save_TodayPet, LastTime_Itemmall, Save_TodayItem, Save_TodayitemBuyEx, Save_TodayCSVBuyEx, LastTime_Quest,
            LastTime_CloudSave, LastTime_CloudSaveVersion, ReviewCheck);
};
