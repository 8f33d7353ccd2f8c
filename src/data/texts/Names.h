#pragma once

#include <string>

#include "data/texts/TextSetting.h"

// What things are called, of the tables that keep their texts in every language

inline const std::string& foodName(int food) { return TextSetting::FoodInfo.at(food).Lang[TextSetting::Langint]; }
inline const std::string& speciesName(int row) { return TextSetting::QpetInfo.at(row).Lang[TextSetting::Langint]; }
