#pragma once

// How scores become letters, and letters an average

#include <string>

#include "data/records/GradeData.h"

std::string GetGrade(int score, int gradeIndex);  // of a semester in the school year 0 to 3: "F" to "A+", and "S"
std::string GetGrade_simple(int score, int max);  // for bars and previews: "F" to "A", and "A?"

float GetGPAFromGrade(const std::string& grade);  // -1 for what is no letter
std::string GetGradeFromGPA(float gpa);
float GradeAverage(const GradeData& grades);  // of the graded semesters, to one decimal

int GetValue(int grade, int semester);  // the slot of a semester, 0 to 7; both count from 1. -1 for none
int currentSemesterSlot();

// Older versions kept no letters. Their players are given the best for each exam that lies before this turn.
void FixMissingExamScores(GradeData& grades, int currentWeek);
void fixGradesOfOlderVersion();  // right after loading, while the file still has its old shape
