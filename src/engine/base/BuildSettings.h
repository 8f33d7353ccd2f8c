#pragma once

#include <string>

// A text of assets/build.json. Throws when it isn't there: the game was put together wrongly.
std::string buildSetting(const std::string& name);

// For this run only: tests lead the game to addresses of their own.
void setBuildSetting(const std::string& name, const std::string& value);
