/*
 * Keeps a grid whose cells hold numbers of kinds of tiles, and draws it. Reading numbers the tiles
 * of the legend and fills the cells with them; drawing finds a picture through its kind. As cells
 * share their kinds, replacing a tile changes the kind and leaves the grid alone.
 */
#include "engine/TileMap.h"

#include "engine/DrawList.h"

namespace {
constexpr float pixelsPerCell = 80;
}

void TileMap::read(const std::vector<std::string>& lines, const std::map<char, std::string>& legend) {
    std::map<char, int> numbers;
    // Kind 0 has no picture, and unknown signs, short lines and places outside the map all lead to
    // it.
    kinds = {{}};
    for (auto& [sign, tile] : legend) {
        numbers[sign] = static_cast<int>(kinds.size());
        set(kinds.emplace_back(), tile);
    }
    height = static_cast<int>(lines.size());
    width = 0;
    for (auto& line : lines) width = std::max(width, static_cast<int>(line.size()));
    cells.assign(static_cast<std::size_t>(width) * height, 0);
    // Rows are turned over: of three lines, the first goes to y = 2 and the last to y = 0.
    for (int row = 0; row < height; ++row)
        for (std::size_t x = 0; x < lines[row].size(); ++x)
            if (auto known = numbers.find(lines[row][x]); known != numbers.end())
                cells[(height - 1 - row) * width + x] = known->second;
}

void TileMap::set(Kind& kind, std::string_view tile) {
    kind.tile = tile;
    kind.picture = pictures().at(tile);
}

const std::string& TileMap::tile(int x, int y) const {
    const bool inside = x >= 0 && x < width && y >= 0 && y < height;
    return kinds[inside ? cells[y * width + x] : 0].tile;
}

void TileMap::replace(std::string_view tile, std::string_view by) {
    for (auto& kind : kinds)
        if (kind.tile == tile && !tile.empty()) set(kind, by);
}

void TileMap::replaceFamily(std::string_view family, int number) {
    // With the slash, "GroundTile" doesn't take in "GroundTileEdge/1".
    const std::string start = std::string(family) + "/", tile = start + std::to_string(number);
    for (auto& kind : kinds)
        if (kind.tile.starts_with(start)) set(kind, tile);
}

// A picture that is larger than its cell stands on it, and before those in the rows behind.
void TileMap::draw(DrawList& list, const Transform& place) {
    // From the top row down, so that nearer rows cover those behind.
    for (int y = height - 1; y >= 0; --y) {
        for (int x = 0; x < width; ++x) {
            const Picture* picture = kinds[cells[y * width + x]].picture.get();
            if (!picture) continue;
            const Vec2 size = picture->size() / pixelsPerCell;
            // Keeps the lower edge on that of the cell: a picture two cells high has its middle at
            // y + 0.5 and starts at y - 0.5.
            const Vec2 middle{static_cast<float>(x), static_cast<float>(y) + (size.y - 1) / 2};
            picture->draw(list, place, {middle, size});
        }
    }
}
