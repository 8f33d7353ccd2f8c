#pragma once

#include <filesystem>

// The game's private folder. It stays in the user's data home unless another one is set before the first use.
const std::filesystem::path& dataFolder();
void setDataFolder(std::filesystem::path folder);

// Sets it for this program alone, until it ends. False when another one has it: then it may only be read.
[[nodiscard]] bool claimDataFolder(std::filesystem::path folder);
std::filesystem::path usersDataFolder();
