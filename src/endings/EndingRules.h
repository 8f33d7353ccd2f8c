#pragma once

// Which endings the run has earned so far. They are numbered as the rows of the table of endings.

#include <vector>

// Graduation offers the ending of one club; the guide tells of all that are within reach.
enum class ClubEndings { First, All };

// Each once, the one that weighs most first. Never empty.
std::vector<int> GetPossibleEndings(ClubEndings clubs = ClubEndings::First);

bool reachedEnding(int ending);  // in an earlier run, or bought: it is in the album

// Of equals, the first one counts.
int GetTopScoreNum();    // the faculty: humanities, science, arts and sports, liberal arts
int GetTopSkillNum();    // cooking, cleaning, talking, study, fitness
int GetTopRegExIndex();  // the job that was worked most in this run, or -1

// The ending was taken. Who ends twice in the same job earns its special ending in a later run.
void ApplyEndingSideEffect(int ending);
