#pragma once

#include <cstdint>
#include <string>
#include <vector>

// "Reward: 20 gems", with the colon that the language writes
std::string labelled(const std::string& label, const std::string& what);

// A remark in the brackets of the language: alone, or behind what it is about, as in "Baby Unicorn (for sale)"
std::string inBrackets(const std::string& remark);
std::string withRemark(const std::string& what, const std::string& remark);

std::string pointsText(double score);                            // 1,250 pts
std::string soMany(std::int64_t amount, const std::string& of);  // Wood ×3

std::string listed(const std::vector<std::string>& names);  // with its comma
