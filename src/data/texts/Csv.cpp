#include "data/texts/Csv.h"

#include <fstream>
#include <stdexcept>

std::vector<std::string> csvCells(std::string_view line) {
    std::vector<std::string> cells(1);
    enum { Start, Plain, Quoted, Closed } state = Start;
    for (std::size_t i = 0; i < line.size(); ++i) {
        const char c = line[i];
        if (c == ',' && state != Quoted) {
            cells.emplace_back();
            state = Start;
        } else if (c == '"' && state == Start) {
            state = Quoted;
        } else if (c == '"' && state == Quoted) {
            if (line.substr(i + 1, 1) == "\"") cells.back() += line[++i];
            else state = Closed;
        } else if (state != Closed) {  // what stands between the closing quote and the comma is lost
            if (state == Start) state = Plain;
            if (c != '\\') cells.back() += c;
        }
    }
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
