#pragma once

#include <filesystem>

#include "Findings.h"

// The player made of code, from the first start on and without ever closing the game, with the threads that a window
// has. The folder keeps the saved game.
Findings measureLives(int runs, const std::filesystem::path& data);
