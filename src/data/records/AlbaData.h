#pragma once

#include <vector>

#include "data/save/Members.h"

// Part-time jobs
struct AlbaData {
    std::vector<int> GetAlba = {0, 3, 6};  // jobs open to the player
    std::vector<int> NowGetAlba;           // of these, the ones still to be announced

    // By job of the job table
    std::vector<int> LV;
    std::vector<float> EXP;
    std::vector<int> Wage;

    // The two jobs outside the table
    std::vector<int> LV_other = {1, 1};
    std::vector<float> EXP_other = {0, 0};
    std::vector<int> Wage_other = {100000, 20};

    std::vector<int> RegEx = std::vector<int>(15);  // by job: shifts worked in this run
    int CVS_fail = 0;
    int Cafe_fail = 0;
    int Cos_fail = 0;
    int AlbaSuc = 0;

    MEMBERS(GetAlba, NowGetAlba, LV, EXP, Wage, LV_other, EXP_other, Wage_other, RegEx, CVS_fail, Cafe_fail, Cos_fail,
            AlbaSuc);
};
