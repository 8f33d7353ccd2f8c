#pragma once

#include <string>

#include "data/records/GradeData.h"

// The four faculties, and what the player reads up on alone
namespace Subject {
inline constexpr int Humanities = 0, Science = 1, Arts = 2, LiberalArts = 3, FreeStudy = 4;
inline constexpr int taught = 4, count = 5;
}  // namespace Subject

struct SubjectRow {
    float GradeData::* score;  // of this semester
    float GradeData::* total;  // of this run
    int word, icon;
    int building = -1, professor = -1, classmate = -1;  // an emblem and two friends, of those that are taught
};
const SubjectRow& subjectRow(int subject);

float semesterScore(const GradeData& grades);  // of all five
int fullScore();                               // of a semester in this school year

float shareOfFullScore(float score);
std::string expectedGrade(float score);  // B?

// Year 2, or 2nd Year, as the language has it
std::string yearName(int year);
std::string halfYearName(int semester);
std::string semesterName(int slot);  // both; the eight semesters count from 0

int bestStudyTool();  // the item that lies on the player's desk
