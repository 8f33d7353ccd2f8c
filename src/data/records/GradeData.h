#pragma once

#include <array>
#include <string>
#include <vector>

#include "data/save/Members.h"

// University scores by subject: humanities, science, arts and sports, liberal arts, and free study
struct GradeData {
    // This semester
    float Score_Semester = 0;
    float Score_H = 0;
    float Score_E = 0;
    float Score_A = 0;
    float Score_L = 0;
    float Score_Free = 0;

    // This run
    std::array<std::string, 8> TotalScore;  // the grade of each semester
    float TotalScore_H = 0;
    float TotalScore_E = 0;
    float TotalScore_A = 0;
    float TotalScore_L = 0;
    float TotalScore_Free = 0;
    std::array<bool, 9> ExamFinish{};  // by semester: its grade is booked

    bool NoTuti = false;                    // the next tuition is waived
    std::vector<int> RegEx = {0, 0, 0, 0};  // by class: hours attended in this run

    MEMBERS(Score_Semester, Score_H, Score_E, Score_A, Score_L, Score_Free, TotalScore, TotalScore_H, TotalScore_E,
            TotalScore_A, TotalScore_L, TotalScore_Free, ExamFinish, NoTuti, RegEx);
};
