#pragma once

#include <string>

#include "engine/base/Vec.h"
#include "engine/scene/Component.h"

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
// art/house: "roof" and its end "roof-left".
class HouseShell : public Component {
   public:
    std::string rooms, doors, papers, inner;  // the signs of their cells
    std::string wall, roof;                   // colours of the walls, drawing of the roof

    static void registerTag(Templates& templates);
    static std::vector<Rect> shelters();  // the rooms of all houses on show, in the world: it doesn't rain there

    void created() override;
    void shown() override;
    void hidden() override;

   private:
    class Pieces;
    std::string piece(const char* name) const;  // in the colour of the walls

    bool has(const std::string& signs, int x, int y) const;
    bool isRoom(int x, int y) const { return has(rooms, x, y) || has(inner, x, y) || has(doors, x, y); }
    bool isFront(int x, int y) const { return !isRoom(x, y) && isRoom(x, y + 1) && !has(doors, x, y + 1); }
    bool isCovered(int x, int y) const;  // by wallpaper, whose sign stands in its lowest cell
    bool isInside(int x, int y) const { return isRoom(x, y) || isCovered(x, y); }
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
    void addInnerWall(Pieces& floor, int x, int y);
    void addWalls();
    void measureRooms();

    const TileMap* map = nullptr;
    int width = 0, height = 0;
    std::vector<Rect> insides;  // in cells of the map
};
