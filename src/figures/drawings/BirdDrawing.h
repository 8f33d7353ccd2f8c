#pragma once

#include <filesystem>
#include <string>
#include <vector>

#include "engine/drawing/Painter.h"

// The companion bird in all its looks: always the same round bird in other colours, with something on it. Safe to use
// from several threads.
class BirdDrawing {
   public:
    BirdDrawing(const Painter& painter, const std::filesystem::path& artFolder);

    static constexpr int frames = 11;  // that assets/animations/bird.csv counts

    int looks() const { return static_cast<int>(rows.size()); }
    Drawing portrait(int look) const;  // facing the viewer
    Drawing frame(int look, int number) const;

   private:
    struct Row {
        std::string main, second, on, colour, secondColour;
    };
    Drawing on(const Row& row, std::string_view layer) const;

    const Painter& painter;
    std::vector<Row> rows;
};
