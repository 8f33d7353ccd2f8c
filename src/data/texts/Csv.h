#pragma once

#include <filesystem>
#include <string>
#include <string_view>
#include <vector>

// The cells of one line. A quoted cell may hold commas, and quotes written twice; backslashes are dropped.
std::vector<std::string> csvCells(std::string_view line);

// The same in two steps, for who reads a few of many: as they stand in the line, and one of them as it reads
std::vector<std::string_view> rawCells(std::string_view line);
std::string cleanCell(std::string_view raw);

// The rows below the names of the columns, each as long as these. Throws when there is no such file.
std::vector<std::vector<std::string>> csvRows(const std::filesystem::path& file);
