#pragma once

#include <optional>
#include <vector>

// Finds room for rectangles on a page. They stand in rows, side by side.
class Shelves {
   public:
    struct Spot {
        int x = 0, y = 0;
    };

    Shelves(int width, int height);

    std::optional<Spot> place(int width, int height);
    void free(Spot spot, int width);
    bool empty() const { return rows.size() == 1 && rows[0].unused(width); }

   private:
    struct Gap {
        int from, to;
    };
    struct Row {
        int top, height;
        std::vector<Gap> gaps;  // from left to right

        bool unused(int wide) const { return gaps.size() == 1 && gaps[0].to - gaps[0].from == wide; }
    };

    std::vector<Row>::iterator bestRow(int width, int height);

    int width;
    std::vector<Row> rows;  // from top to bottom, without gaps between them
};
