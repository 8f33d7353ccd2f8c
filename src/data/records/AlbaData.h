#pragma once

#include <vector>

#include "data/save/Members.h"

// Part-time jobs
struct AlbaData {
    std::vector<int> GetAlba = {0, 3, 6};  // jobs open to the player
    std::vector<int> NowGetAlba;           // earned, and opened as soon as they are announced

    // By job of the job table
    std::vector<int> LV;
    std::vector<float> EXP;
    std::vector<int> Wage;

    // The quick gig above the list of jobs, and a second one that nobody offers
    std::vector<int> LV_other = {1, 1};
    std::vector<float> EXP_other = {0, 0};
    std::vector<int> Wage_other = {100000, 20};

    std::vector<int> RegEx = std::vector<int>(15);  // by job: hours worked in this run
    int CVS_fail = 0;                               // hours that went wrong there
    int Cafe_fail = 0;                              // and there
    int Cos_fail = 0;                               // and there
    int AlbaSuc = 0;  // hours that went well anywhere. These four count no further than their last card

    MEMBERS(GetAlba, NowGetAlba, LV, EXP, Wage, LV_other, EXP_other, Wage_other, RegEx, CVS_fail, Cafe_fail, Cos_fail,
            AlbaSuc);
};
