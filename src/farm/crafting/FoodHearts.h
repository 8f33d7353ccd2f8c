#pragma once

#include <string>
#include <vector>

// What a food is good for: a heart with its number for each need that it raises
std::vector<std::string> foodHearts(int food);
