#pragma once

#include <filesystem>

// The game's private folder. It stays in the user's data home unless another one is set before the first use.
const std::filesystem::path& dataFolder();
void setDataFolder(std::filesystem::path folder);
