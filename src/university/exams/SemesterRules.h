#pragma once

#include <string>

#include "data/records/GradeData.h"

std::string semesterLetter();  // of this semester, when its exam is over
bool isTopGrade(const std::string& letter);

// The subject with the most points; of equals, the first
int GetHighestScoreIndex(const GradeData& grades);

// All that an exam leaves in the saved game, and the messages that follow it. The scores begin again at nothing. A
// semester that is closed already stays as it is.
void closeSemester();
