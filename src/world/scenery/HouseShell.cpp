/*
 * Builds a house around the rooms drawn in its parent's tile map. The signs of the map become
 * flags per cell, and from these come the side walls, fronts, roofs, shadows and the walls that
 * stop walkers. Flat parts share one group on the floor, while each row of front or roof gets its
 * own, so that figures can pass before or behind it. While a house is shown, static questions
 * about shelter, storeys and floors search it too.
 */
#include "world/scenery/HouseShell.h"

#include <fmt/format.h>

#include "engine/drawing/DrawList.h"
#include "engine/drawing/Graphic.h"
#include "engine/drawing/SortGroup.h"
#include "engine/pictures/Pictures.h"
#include "engine/scene/Object.h"
#include "engine/scene/Templates.h"
#include "engine/world/Collider.h"
#include "engine/world/TileMap.h"
#include "engine/world/WorldTags.h"

namespace {

// In the order in which they were shown. Where houses overlap, storeyAt() and floorBelow() take
// the first that fits.
std::vector<const HouseShell*> onShow;

constexpr Colour shade{74, 59, 53, 30};

}  // namespace

// Those that are drawn as one figure
class HouseShell::Pieces : public Graphic {
   public:
    // The picture is looked up now, but the address is kept, because renumber() needs it.
    void add(const std::string& address, Vec2 middle, bool mirrored = false) {
        pieces.push_back({address, pictures().at(address), middle, mirrored ? -1.f : 1.f});
    }
    void add(const Rect& shadow) { shadows.push_back(shadow); }

    // Tiles of which only that part is seen
    struct Strip {
        Rect part;
        std::vector<std::pair<PictureHandle, Vec2>> tiles;
    };
    void add(Strip strip) { strips.push_back(std::move(strip)); }

    void renumber(std::string_view group, int number) override {
        // Works from the address first given, which stays as it is, so numbers can change again
        // and again. Tiles in strips are left alone.
        for (auto& piece : pieces)
            if (piece.address.starts_with(group)) piece.picture = pictures().at(renumbered(piece.address, number));
    }

    void draw(DrawList& list, const Transform& place) override {
        for (auto& [part, tiles] : strips) {
            list.pushClip(place, part);
            for (auto& [picture, foot] : tiles) {
                // The foot is the middle of the lowest cell. A picture 3 cells high with its foot
                // at 2 is centred at 3 and reaches from 1.5 to 4.5.
                const Vec2 size = picture->size() / pixelsPerCell;
                picture->draw(list, place, {foot + Vec2{0, (size.y - 1) / 2}, size});
            }
            list.popClip();
        }
        for (auto& shadow : shadows) list.fill(place, shadow, shade);
        // The flip is around the middle of the piece, so a mirrored one keeps its place.
        for (auto& [address, picture, middle, side] : pieces)
            picture->draw(list, place * Transform::of(middle, {side, 1}, 0), {{}, picture->size() / pixelsPerCell});
    }

   private:
    struct Piece {
        std::string address;
        PictureHandle picture;
        Vec2 middle;
        float side;
    };
    std::vector<Piece> pieces;
    std::vector<Rect> shadows;
    std::vector<Strip> strips;
};

void HouseShell::registerTag(Templates& templates) {
    templates.tags.add("house", [](Object& object, const Element& element) {
        // The texts are only stored here, and created() reads them. The first five hold signs of
        // the map, one character each, while wall and roof are parts of picture addresses.
        auto& house = object.add<HouseShell>();
        house.rooms = element.text("rooms");
        house.doors = element.text("doors");
        house.papers = element.text("papers");
        house.inner = element.text("inner");
        house.stairs = element.text("stairs");
        house.wall = element.text("wall");
        house.roof = element.text("roof");
    });
}

// With the wall "brick", "side" becomes "house/side: brick".
std::string HouseShell::piece(const char* name) const { return fmt::format("house/{}: {}", name, wall); }

void HouseShell::readParts() {
    const std::pair<const std::string&, Part> signs[]{
        {rooms, Room}, {doors, Door}, {inner, Inner}, {papers, Paper}, {stairs, Stairs}};
    // The rows above the map are for wallpaper that rises over its top.
    parts.assign(width * (height + paperHeight), 0);
    for (int y = 0; y < height; ++y)
        for (int x = 0; x < width; ++x)
            for (const char sign = map->sign(x, y); auto& [those, part] : signs)
                if (sign && those.find(sign) != those.npos) parts[y * width + x] |= part;
    // Needs the flags of the whole map, so it is a second pass. Paper in row 5 covers that row and
    // those above it, paperHeight in all, except where there is a room. Rows below 0 are asked for
    // too, so is() has to bear them.
    for (int y = 0; y < height + paperHeight; ++y)
        for (int x = 0; x < width; ++x)
            for (int down = 0; down < paperHeight; ++down)
                if (!isRoom(x, y) && is(Paper, x, y - down)) parts[y * width + x] |= Covered;
}

// Also at the corners, but not where a door or the stairs lead
bool HouseShell::isWall(int x, int y) const {
    // On the floor only an inner wall blocks.
    if (isRoom(x, y)) return is(Inner, x, y);
    if (is(Stairs, x, y) || is(Door, x, y - 1) || is(Door, x, y + 1)) return false;
    // All eight neighbours count: with floor at (4, 4), the cell (5, 5) is wall although they
    // touch only at a corner. Without it the corner would be open.
    for (int up : {-1, 0, 1})
        for (int right : {-1, 0, 1})
            if (isInside(x + right, y + up) && !is(Door, x + right, y + up)) return true;
    return false;
}

void HouseShell::created() {
    map = &object().parent()->get<TileMap>();
    width = static_cast<int>(map->size().x);
    height = static_cast<int>(map->size().y);
    // Everything below asks for these flags, so they come first.
    readParts();

    Object& sides = object().add("sides");
    sides.add<SortGroup>(SortLevel::Floor);
    auto& floor = sides.add<Pieces>();
    for (int x = 0; x < width; ++x)
        for (const int side : {-1, 1}) addFloorUpToInnerWall(floor, x, side);
    // Pieces are drawn in the order they were added. From the top row down, the nearer ones lie
    // over those behind.
    for (int y = height - 1; y >= 0; --y) {
        for (int x = 0; x < width; ++x) {
            addSides(floor, x, y);
            if (is(Inner, x, y)) addInnerWall(floor, x, y);
        }
        addRoof(y);
        addFront(y);
    }
    addWalls();
    measureRooms();
}

// Each stretch of a row joins the one below it where they are equally wide.
void HouseShell::measureRooms() {
    // From the bottom up, so that the row below is already among the insides.
    for (int y = 0; y < height; ++y)
        for (int x = 0; x < width; ++x) {
            const int first = x;
            while (x < width && isInside(x, y) && !is(Door, x, y)) ++x;
            if (x == first) continue;
            // Cells 2 to 5 end with x at 6, which gives the middle 3.5 and the width 4. The cell
            // at x is no floor, so the outer loop may skip it.
            const Rect row{{static_cast<float>(first + x - 1) / 2, static_cast<float>(y)}, Vec2(x - first, 1)};
            const auto below = std::ranges::find_if(insides, [&](const Rect& one) {
                return one.left() == row.left() && one.right() == row.right() && one.top() == row.bottom();
            });
            if (below == insides.end()) insides.push_back(row);
            else *below = {below->middle + Vec2{0, 0.5f}, below->size + Vec2{0, 1}};
        }
}

void HouseShell::shown() { onShow.push_back(this); }
void HouseShell::hidden() { std::erase(onShow, this); }

std::vector<Rect> HouseShell::shelters() {
    std::vector<Rect> all;
    for (const HouseShell* house : onShow) {
        if (house->rooms.empty()) continue;  // only a front
        std::ranges::copy(house->inside(), std::back_inserter(all));
    }
    return all;
}

std::vector<Rect> HouseShell::inside() const {
    std::vector<Rect> all;
    // Only the middle is moved into the world. The size stays in cells, which holds while the map
    // isn't scaled.
    for (const Rect& room : insides) all.push_back({map->object().toWorld() * room.middle, room.size});
    return all;
}

// Between two storeys, nothing but the stairs leads through the wallpaper.
bool HouseShell::isStorey(int y) const {
    int floor = 0, paper = 0;
    for (int x = 0; x < width; ++x) {
        floor += is(Room, x, y);
        paper += is(Covered, x, y);
    }
    // Two cells of stairs between eight of wallpaper give 6 > 8, so no storey. A row with neither
    // gives 0 > 0, which also ends the search in storeyAt() at the edge of the house.
    return floor * 3 > paper;
}

std::optional<HouseShell::Storey> HouseShell::storeyAt(Vec2 place) {
    for (const HouseShell* house : onShow) {
        const auto [x, y] = house->cellAt(place);
        if (!house->isRoom(x, y) || !house->isStorey(y)) continue;
        // Grows from the row of the place down and up until a row is no storey. A place on the
        // stairs between two storeys gets no answer.
        int first = y, last = y;
        while (house->isStorey(first - 1)) --first;
        while (house->isStorey(last + 1)) ++last;
        return house->storey(first, last);
    }
    return {};
}

HouseShell::Storey HouseShell::storey(int first, int last) const {
    constexpr float side = 0.5f, front = 0.9f;
    int left = width, right = 0;
    for (int y = first; y <= last; ++y)
        for (int x = 0; x < width; ++x)
            if (is(Room, x, y)) left = std::min(left, x), right = std::max(right, x);
    // Cells are centred on whole numbers, so the lower left corner of the first is half a cell
    // away. With the map at 0, rows 2 to 4 reach from 1.5 to 4.5, and the outer frame begins at
    // 0.6.
    const Vec2 corner = map->object().worldPosition() - Vec2{0.5f, 0.5f};
    const Vec2 lower = corner + Vec2(left, first), upper = corner + Vec2(right + 1, last + 1);
    const float above = papers.empty() ? 0 : paperHeight;
    const Vec2 outer = lower - Vec2{side, front}, size = upper + Vec2{side, above} - outer;
    return {lower.y, upper.y, {outer + size / 2, size}};
}

// One walks through it from left or right, so addSides() leaves out the wall that would stand in
// the way.
bool HouseShell::isSideDoor(int x, int y) const {
    const auto isFloor = [&](int beside) { return isRoom(beside, y) && !is(Door, beside, y); };
    return is(Door, x, y) && (isFloor(x - 1) || isFloor(x + 1));
}

Cell HouseShell::cellAt(Vec2 place) const { return Cell::at(place - map->object().worldPosition()); }

Vec2 HouseShell::floorBelow(Vec2 place) {
    for (const HouseShell* house : onShow) {
        const auto [x, y] = house->cellAt(place);
        // Goes down to the first row without wallpaper and keeps the fraction: with rows 5 and 6
        // covered and the map at 0, a height of 6.3 becomes 4.3.
        int floor = y;
        while (house->is(Covered, x, floor)) --floor;
        if (floor < y) return {place.x, place.y - static_cast<float>(y - floor)};
    }
    return place;
}

// Left of the rooms, or right of them, and the shadows that fall from there
void HouseShell::addSides(Pieces& floor, int x, int y) {
    if (isInside(x, y)) {
        // A narrow shadow along the left edge of the floor, from 0.5 to 0.32 left of the middle. A
        // doorway has none.
        if (!isInside(x - 1, y) && !is(Door, x, y)) floor.add(Rect{{x - 0.41f, float(y)}, {0.18f, 1}});
        return;
    }
    // addFront() draws these cells.
    if (isFront(x, y)) return;
    if (isInside(x + 1, y) && !isSideDoor(x + 1, y)) floor.add(piece("side"), Vec2(x, y));
    if (isInside(x - 1, y) && !isSideDoor(x - 1, y)) {
        floor.add(piece("side"), Vec2(x, y), true);
        floor.add(Rect{{x - 0.02f, float(y)}, {0.3f, 1}});
    }
}

// It stands in the middle of its cells. The floor and the wallpaper of the room on each side end at it.
void HouseShell::addFloorUpToInnerWall(Pieces& floor, int x, int side) {
    // Half a cell wide, on the given side of the wall's middle, and high enough for all rows and
    // the wallpaper above them. What the tiles show beyond it is cut off.
    Pieces::Strip strip{{{x + side * 0.25f, height / 2.f}, {0.5f, height + 2.f * paperHeight}}, {}};
    const auto add = [&](int y) {
        // The neighbour's tile is drawn in the wall's own column. Where both are the same, it is
        // there already.
        if (const auto& tile = map->tile(x + side, y); tile != map->tile(x, y))
            strip.tiles.emplace_back(pictures().at(tile), Vec2(x, y));
    };
    for (int y = height - 1; y >= 0; --y) {
        if (!is(Inner, x, y)) continue;
        if (is(Paper, x, y + 1) && is(Paper, x + side, y + 1)) add(y + 1);
        if (isRoom(x + side, y)) add(y);
    }
    if (!strip.tiles.empty()) floor.add(std::move(strip));
}

// Up to the ceiling where it meets the back wall
void HouseShell::addInnerWall(Pieces& floor, int x, int y) {
    floor.add(piece("inner-wall"), Vec2(x, y));
    if (is(Paper, x, y + 1))
        for (int up = 1; up <= paperHeight; ++up) floor.add(piece("inner-wall"), Vec2(x, y + up));
    // The lower end of the wall is closed only where open floor follows. Where the wall goes on,
    // the next piece joins it.
    if (isRoom(x, y - 1) && !is(Inner, x, y - 1)) floor.add(piece("inner-end"), Vec2(x, y - 0.275f));
}

// What stands in this row, before whatever is behind it
HouseShell::Pieces& HouseShell::standing(float feet) {
    // A new object with each call, since a group has only one depth. Figures whose feet are lower
    // than these come before the row.
    Object& row = object().add("row");
    row.add<SortGroup>(SortLevel::Standing, feet);
    return row.add<Pieces>();
}

void HouseShell::addFront(int y) {
    if (!anyOf([&](int x) { return isFront(x, y); })) return;
    Pieces& pieces = standing(y - 0.3f);
    for (int x = 0; x < width; ++x) {
        const Vec2 middle{float(x), y + 0.1f};
        if (isFront(x, y)) {
            const bool doorLeft = isRoom(x - 1, y), doorRight = isRoom(x + 1, y);
            pieces.add(Rect{{float(x), y - 0.42f}, {1, 0.24f}});
            // Beside a room in the same row the front ends with a finished edge. That picture has
            // its edge on the right, so it is mirrored when the room is on the left.
            pieces.add(piece(doorLeft || doorRight ? "front-end" : "front"), middle, doorLeft);
        } else if (!isInside(x, y)) {
            // Both can be true in a gap one cell wide, which then gets the end of either front.
            if (isFront(x + 1, y)) pieces.add(piece("front-left"), middle);
            if (isFront(x - 1, y)) pieces.add(piece("front-left"), middle, true);
        }
    }
}

// It juts out at its ends, but for those at the wall of a room that stands higher. In winter there is snow on it.
void HouseShell::addRoof(int y) {
    // Wallpaper carries a roof only if no room lies right above it. A neighbour with such a room
    // isn't open, so the roof doesn't jut out there.
    const auto isEave = [&](int x) { return is(Paper, x, y) && !isInside(x, y + paperHeight); };
    const auto isOpen = [&](int x) { return !isEave(x) && !isInside(x, y + paperHeight); };
    if (!anyOf(isEave)) return;
    Pieces& pieces = standing(y);
    const auto colon = roof.find(':');
    // "roof: red" gives "house/roof: red" and "house/roof-left: red". Without a colon substr()
    // throws, so a house with eaves needs one in its roof.
    const std::string middle = "house/" + roof, end = "house/" + roof.substr(0, colon) + "-left" + roof.substr(colon);
    constexpr float shadowBelow = 0.125f;
    // Puts the lower edge of the picture 0.125 below the top of the wallpaper, however high the
    // picture is.
    const float half = pictures().at(middle)->size().y / 2 / pixelsPerCell,
                level = y + paperHeight - 0.5f - shadowBelow + half;
    for (int x = 0; x < width; ++x) {
        if (!isEave(x)) continue;
        const bool first = isOpen(x - 1), last = isOpen(x + 1);
        // Eaves in columns 2 to 6 with open ends have their end pieces at 1.5 and 6.5, half a cell
        // further out.
        const Vec2 place{first ? x - 0.5f : last ? x + 0.5f : x, level};
        pieces.add(first || last ? end : middle, place, last);
        if (roof.starts_with("roof")) pieces.add(first || last ? "Season/RoofEnd/3" : "Season/Roof/3", place, last);
    }
}

void HouseShell::addWalls() {
    std::vector<std::string> lines;
    // The top row comes first in the lines, which is why the object is placed at height - 1 below.
    for (int y = height - 1; y >= 0; --y) {
        auto& line = lines.emplace_back(width, '.');
        for (int x = 0; x < width; ++x)
            if (isWall(x, y)) line[x] = '#';
    }
    Object& walls = object().add("walls");
    walls.setPosition({0, height - 1.f});
    ::addWalls(walls, std::move(lines));
}
