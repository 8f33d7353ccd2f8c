#pragma once

#include <string>
#include <string_view>
#include <vector>

// The cells of one line. A quoted cell may hold commas, and quotes written twice; backslashes are dropped.
std::vector<std::string> csvCells(std::string_view line);
