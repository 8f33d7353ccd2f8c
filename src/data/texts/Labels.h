#pragma once

#include <string>
#include <vector>

// "Reward: 20 gems", with the colon that the language writes
std::string labelled(const std::string& label, const std::string& what);

std::string listed(const std::vector<std::string>& names);  // with its comma
