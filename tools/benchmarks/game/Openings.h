#pragma once

#include <filesystem>

#include "Findings.h"

// Opens one of allSights() as the first thing after a start, and stays there for a while. The saved game is changed.
// Finds nothing when there is no sight of that number.
Findings measureOpening(std::size_t number, const std::filesystem::path& data);
