#pragma once

#include <functional>
#include <vector>

#include "engine/drawing/DrawList.h"

class Graphic;
class Object;

// What stands and lies in a part of the world, as it is drawn now. Pictures are clear around what they show.
class Lookout {
   public:
    using Filter = std::function<bool(const Object&)>;

    Lookout(const Object& world, const Rect& area, const Filter& wanted = [](const Object&) { return true; });

    struct Thing {
        const Graphic* graphic;
        float feet;  // behind all others for what lies flat
        int firstQuad, quads;
    };
    const Thing* at(Vec2 spot) const;  // the foremost one that is seen there, inside the area

    // Whether something is seen there before whoever has the feet at that height
    bool isCovered(Vec2 spot, float feet) const {
        const Thing* front = at(spot);
        return front && front->feet < feet;
    }

   private:
    void draw(const Object& world, const Filter& wanted);
    bool isNear(const Graphic& graphic) const;
    bool isOpaque(int quad, Vec2 pixel) const;

    const Rect area;
    DrawList frame;
    std::vector<Thing> things;  // from back to front
    std::vector<int> pages;     // of the atlas, by quads
};
