#pragma once

#include <string>
#include <vector>

// Where the run is heading: the endings that it has earned so far, and two that are like the first of them
std::string endingGuide(const std::vector<int>& possible);

std::vector<int> GetSimilarEndingNums(int ending);
