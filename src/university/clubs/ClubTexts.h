#pragma once

#include <string>

std::string clubName(int club);
std::string clubPerks(int club);  // what its members get
