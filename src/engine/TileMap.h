#pragma once

#include <map>
#include <string>
#include <vector>

#include "engine/Graphic.h"
#include "engine/Pictures.h"

// Pictures on cells. A tile is a picture's address, "GroundTile/2" or "tile/path: ground sand"; an empty one is a gap.
class TileMap : public Graphic {
   public:
    // One character a cell, the first line on top. The legend tells their tiles, others are gaps.
    void read(const std::vector<std::string>& lines, const std::map<char, std::string>& legend);

    const std::string& tile(int x, int y) const;  // the cell (0, 0) is on the lower left, at the object's place
    Vec2 size() const { return Vec2(width, height); }

    void replace(std::string_view tile, std::string_view by);
    void replaceFamily(std::string_view family, int number);  // "GroundTile" of any number, when the season changes

    void draw(DrawList& list, const Transform& place) override;

   private:
    struct Kind {
        std::string tile;
        PictureHandle picture;
    };
    void set(Kind& kind, std::string_view tile);

    int width = 0, height = 0;
    std::vector<Kind> kinds;  // the first is the gap
    std::vector<int> cells;   // their kinds, row by row from the bottom
};
