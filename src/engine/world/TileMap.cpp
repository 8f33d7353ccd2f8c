#include "engine/world/TileMap.h"

#include "engine/drawing/DrawList.h"

void TileMap::read(const std::vector<std::string>& lines, const std::map<char, std::string>& legend) {
    std::map<char, int> numbers;
    kinds = {{}};
    lips.clear();
    for (auto& [sign, tile] : legend) {
        numbers[sign] = static_cast<int>(kinds.size());
        set(kinds.emplace_back(), tile);
        kinds.back().sign = sign;
    }
    height = static_cast<int>(lines.size());
    width = 0;
    for (auto& line : lines) width = std::max(width, static_cast<int>(line.size()));
    cells.assign(static_cast<std::size_t>(width) * height, 0);
    for (int row = 0; row < height; ++row)
        for (std::size_t x = 0; x < lines[row].size(); ++x)
            if (auto known = numbers.find(lines[row][x]); known != numbers.end())
                cells[(height - 1 - row) * width + x] = known->second;
}

void TileMap::set(Kind& kind, std::string_view tile) {
    kind.tile = tile;
    kind.picture = pictures().at(tile);
}

int TileMap::kindOf(const std::string& tile) {
    for (std::size_t i = 1; i < kinds.size(); ++i)
        if (kinds[i].tile == tile && !kinds[i].sign) return static_cast<int>(i);
    set(kinds.emplace_back(), tile);
    return static_cast<int>(kinds.size()) - 1;
}

const std::string& TileMap::tile(int x, int y) const {
    const bool inside = x >= 0 && x < width && y >= 0 && y < height;
    return kinds[inside ? cells[y * width + x] : 0].tile;
}

char TileMap::sign(int x, int y) const {
    const bool inside = x >= 0 && x < width && y >= 0 && y < height;
    return inside ? kinds[cells[y * width + x]].sign : '\0';
}

void TileMap::renumber(std::string_view group, int number) {
    for (auto& kind : kinds)
        if (kind.tile.starts_with(group)) set(kind, renumbered(kind.tile, number));
}

void TileMap::addLips(char higher, std::string_view lower) {
    for (int y = 0; y < height; ++y)
        for (int x = 0; x < width; ++x)
            if (const char ground = sign(x, y); ground && lower.find(ground) != lower.npos) addLips(x, y, higher);
}

// The lips are drawings of their own, in the colours of the ground that they belong to.
void TileMap::addLips(int x, int y, char higher) {
    auto is = [&](int dx, int dy) { return sign(x + dx, y + dy) == higher; };
    auto add = [&](const char* piece, const std::string& ground, Vec2 mirrored) {
        const auto colon = ground.find(':');
        const std::string tile =
            colon == ground.npos ? ground.substr(0, ground.rfind('/')) + "/" + piece + ground.substr(ground.rfind('/'))
                                 : std::string("tile/") + piece + ground.substr(colon);
        lips.push_back({y * width + x, kindOf(tile), mirrored});
    };
    for (int side : {-1, 1}) {
        const Vec2 mirrored{static_cast<float>(-side), 1};
        if (is(side, 0)) {
            const std::string ground = tile(x + side, y);
            if (is(0, 1)) add("corner-top", ground, mirrored);
            if (is(0, -1)) add("corner-bottom", ground, mirrored);
            if (!is(0, 1) && !is(0, -1)) add("edge-side", ground, mirrored);
        }
        for (int rise : {-1, 1})
            if (is(side, rise) && !is(side, 0) && !is(0, rise))
                add("tip", tile(x + side, y + rise), {mirrored.x, static_cast<float>(rise)});
    }
    if (is(-1, 0) || is(1, 0)) return;
    if (is(0, 1)) add("edge-top", tile(x, y + 1), {1, 1});
    if (is(0, -1)) add("edge-bottom", tile(x, y - 1), {1, 1});
}

// A picture that is larger than its cell stands on it, and before those in the rows behind.
void TileMap::draw(DrawList& list, const Transform& place) {
    for (int y = height - 1; y >= 0; --y) {
        for (int x = 0; x < width; ++x) {
            const Picture* picture = kinds[cells[y * width + x]].picture.get();
            if (!picture) continue;
            const Vec2 size = picture->size() / pixelsPerCell;
            const Vec2 middle{static_cast<float>(x), static_cast<float>(y) + (size.y - 1) / 2};
            picture->draw(list, place, {middle, size});
        }
    }
    for (auto& lip : lips) {
        const Picture* picture = kinds[lip.kind].picture.get();
        if (!picture) continue;
        const Vec2 cell(lip.cell % width, lip.cell / width);
        picture->draw(list, place * Transform::of(cell, lip.mirrored, 0), {{}, {1, 1}});
    }
}
