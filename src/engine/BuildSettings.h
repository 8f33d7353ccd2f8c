#pragma once

#include <string>

// A text of assets/build.json. Throws when it isn't there: the game was put together wrongly.
std::string buildSetting(const std::string& name);
