#pragma once

#include <filesystem>

// The folder that holds "assets": the program's own, or the nearest one above it, or else the working folder. Throws
// when there is none.
std::filesystem::path findAssets();
