#pragma once

#include <filesystem>

#include "Findings.h"

// Starts this program anew, as a player would the game, and stops the time until the title page stands in the window
// with all its pictures. Finds nothing without a desktop.
Findings measureStart(const std::filesystem::path& data);

// What the new program is told, before the data folder, and what it does then. Without one, its window stays empty.
inline constexpr const char* startOption = "--show-title";
void showTitleAndEnd(const std::filesystem::path& data);
