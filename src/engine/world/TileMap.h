#pragma once

#include <map>
#include <string>
#include <vector>

#include "engine/drawing/Graphic.h"
#include "engine/pictures/Pictures.h"

// Pictures on cells. A tile is a picture's address, "GroundTile/2" or "tile/path: ground sand"; an empty one is a gap.
class TileMap : public Graphic {
   public:
    // One character a cell, the first line on top. The legend tells their tiles, others are gaps.
    void read(const std::vector<std::string>& lines, const std::map<char, std::string>& legend);

    // Where two grounds meet, the higher one hangs over the lower ones with a soft lip.
    void addLips(char higher, std::string_view lower);

    const std::string& tile(int x, int y) const;  // the cell (0, 0) is on the lower left, at the object's place
    char sign(int x, int y) const;                // what the map has there; 0 for nothing
    Vec2 size() const { return Vec2(width, height); }

    void renumber(std::string_view group, int number) override;

    void draw(DrawList& list, const Transform& place) override;

   private:
    struct Kind {
        std::string tile;
        PictureHandle picture;
        char sign = 0;
    };
    struct Lip {
        int cell, kind;
        Vec2 mirrored;  // 1 or -1, both ways
    };
    void set(Kind& kind, std::string_view tile);
    int kindOf(const std::string& tile);
    void addLips(int x, int y, char higher);

    int width = 0, height = 0;
    std::vector<Kind> kinds;  // the first is the gap
    std::vector<int> cells;   // their kinds, row by row from the bottom
    std::vector<Lip> lips;
};
