#pragma once

#include <array>
#include <map>

#include "engine/base/Vec.h"
#include "engine/pictures/Atlas.h"

class DrawList;

// What lies under a box: a rounded plate, its outlines, the thick lower edge of what can be tapped, and its shadow.
struct Plate {
    using Corners = std::array<float, 4>;  // from the upper left one, clockwise

    Colour fill{0, 0, 0, 0}, edge{0, 0, 0, 0};
    float border = 0, rim = 0;  // outlines, inside and outside
    float lip = 0, shade = 0;   // how far the lower edge and the shadow stand out below
    Corners corners{};
};

// Draws plates of any size from a few round corners that they share.
class PlatePainter {
   public:
    void draw(DrawList& list, const Transform& place, const Rect& where, const Plate& plate, Colour shade);
    void fill(DrawList& list, const Transform& place, const Rect& where, const Plate::Corners& corners, Colour colour);

   private:
    const Region& corner(int radius);

    std::map<int, Region> made;  // by their radius in pixels
};
