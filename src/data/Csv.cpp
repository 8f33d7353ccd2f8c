/*
 * Splits a line in one pass, with a state that tells whether a comma ends the cell or belongs to
 * it.
 */
#include "data/Csv.h"

std::vector<std::string> csvCells(std::string_view line) {
    // Starts with one cell, so an empty line gives one empty cell.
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
            // Of two quotes in a row one is kept and both are consumed; a single one closes the
            // cell.
            if (line.substr(i + 1, 1) == "\"") cells.back() += line[++i];
            else state = Closed;
        } else if (state != Closed) {  // what stands between the closing quote and the comma is lost
            if (state == Start) state = Plain;
            if (c != '\\') cells.back() += c;
        }
    }
    return cells;
}
