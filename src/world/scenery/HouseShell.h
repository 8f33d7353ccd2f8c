#pragma once

#include <optional>
#include <string>

#include "engine/base/Vec.h"
#include "engine/scene/Component.h"
#include "figures/ways/PathFinder.h"

class Templates;
class TileMap;

// What stands around the rooms of a map, which are open to the front like those of a doll's house: side walls, a low
// wall in front, inner walls, a roof. Nobody goes through any of it.
//     <map legend="b tile/boards: ground boards, W tile/wall: cloth sky cream, i tile/boards: ground boards">
//         WWWWWWW
//         bbbibbb
//         bbbbbbb
//         ..d....
//         <house rooms="b" doors="d" papers="W" inner="i" wall="cloth cream" roof="roof: cloth coral"/>
//     </map>
// A wallpaper is three cells high, and the rooms above it lie on an upper floor. The drawings of roofs are in
// art/house: "roof" and its end "roof-left". An upper room without a door has stairs="s": below that cell one gets out.
class HouseShell : public Component {
   public:
    std::string rooms, doors, papers, inner, stairs;  // the signs of their cells
    std::string wall, roof;                           // colours of the walls, drawing of the roof

    static void registerTag(Templates& templates);
    static std::vector<Rect> shelters();  // the rooms of all houses on show: it doesn't rain there
    std::vector<Rect> inside() const;     // its own, in the world

    // The one on which somebody stands there, from its front wall to its last row. None on the stairs and outside.
    struct Storey {
        float front, back;
        Rect outside;  // with the walls around it
    };
    static std::optional<Storey> storeyAt(Vec2 place);
    static Vec2 floorBelow(Vec2 place);  // for what hangs on a wallpaper; elsewhere the place itself

    void created() override;
    void shown() override;
    void hidden() override;

   private:
    class Pieces;
    std::string piece(const char* name) const;  // in the colour of the walls

    // What a cell is part of. Wallpaper, whose sign stands in its lowest cell, covers those above it.
    enum Part : std::uint8_t { Room = 1, Door = 2, Inner = 4, Paper = 8, Covered = 16, Stairs = 32 };
    static constexpr int anyRoom = Room | Door | Inner, paperHeight = 3;

    Cell cellAt(Vec2 place) const;
    void readParts();
    bool isStorey(int y) const;
    Storey storey(int first, int last) const;
    bool is(int part, int x, int y) const {  // the topmost paper reaches above the map
        const bool known = x >= 0 && x < width && y >= 0 && y < height + paperHeight;
        return known && (parts[y * width + x] & part);
    }
    bool isRoom(int x, int y) const { return is(anyRoom, x, y); }
    bool isFront(int x, int y) const { return !isRoom(x, y) && isRoom(x, y + 1) && !is(Door, x, y + 1); }
    bool isInside(int x, int y) const { return is(anyRoom | Covered, x, y); }
    bool isSideDoor(int x, int y) const;  // from a room to the left or right of the house
    bool isWall(int x, int y) const;

    template <class Test>
    bool anyOf(const Test& isSo) const {  // the cells of a row
        for (int x = 0; x < width; ++x)
            if (isSo(x)) return true;
        return false;
    }

    Pieces& standing(float feet);
    void addFront(int y);
    void addRoof(int y);
    void addSides(Pieces& floor, int x, int y);
    void addFloorUpToInnerWall(Pieces& floor, int x, int side);
    void addInnerWall(Pieces& floor, int x, int y);
    void addWalls();
    void measureRooms();

    const TileMap* map = nullptr;
    int width = 0, height = 0;
    std::vector<std::uint8_t> parts;  // of each cell, row by row from the bottom
    std::vector<Rect> insides;        // in cells of the map
};
