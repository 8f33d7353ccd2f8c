#include "data/texts/Csv.h"

#include <fstream>
#include <stdexcept>

namespace {

// The next comma that stands in no quotes
std::size_t endOfCell(std::string_view line, std::size_t from) {
    if (line.substr(from, 1) == "\"") {
        do from = line.find('"', from + 1);
        while (from < line.size() && line.substr(++from, 1) == "\"");
    }
    return std::min(line.find(',', from), line.size());
}

}  // namespace

std::vector<std::string_view> rawCells(std::string_view line) {
    std::vector<std::string_view> cells;
    for (std::size_t from = 0, end = 0; from <= line.size(); from = end + 1) {
        end = endOfCell(line, from);
        cells.push_back(line.substr(from, end - from));
    }
    return cells;
}

// What stands between the closing quote and the comma is lost.
std::string cleanCell(std::string_view raw) {
    std::string text;
    const bool quoted = raw.starts_with('"');
    for (std::size_t i = quoted; i < raw.size(); ++i) {
        if (quoted && raw[i] == '"' && raw.substr(++i, 1) != "\"") break;
        if (raw[i] != '\\') text += raw[i];
    }
    return text;
}

std::vector<std::string> csvCells(std::string_view line) {
    std::vector<std::string> cells;
    for (const std::string_view raw : rawCells(line)) cells.push_back(cleanCell(raw));
    return cells;
}

std::vector<std::vector<std::string>> csvRows(const std::filesystem::path& file) {
    std::ifstream stream(file);
    std::string line;
    if (!std::getline(stream, line)) throw std::runtime_error("no table " + file.string());
    const size_t columns = csvCells(line).size();
    std::vector<std::vector<std::string>> rows;
    while (std::getline(stream, line)) rows.emplace_back(csvCells(line)).resize(columns);
    return rows;
}
