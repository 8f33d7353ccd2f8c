#pragma once

#include <vector>

#include "engine/drawing/DrawList.h"

class Graphic;
class Object;

// What stands and lies in a part of the world, as it is drawn now. Pictures are clear around what they show.
class Lookout {
   public:
    Lookout(const Object& world, const Rect& area);

    struct Thing {
        const Graphic* graphic;
        bool inFront;  // false for backdrops
        float feet;    // behind all others for what lies flat
        int firstQuad, quads;
    };
    using Filter = bool (*)(const Object&);
    static bool anything(const Object&) { return true; }

    // The foremost one of those that is seen there, inside the area, or would be but for what stands before a line
    const Thing* at(Vec2 spot, Filter wanted = anything, float line = -INFINITY) const;

   private:
    void draw(const Object& world);
    bool isNear(const Graphic& graphic) const;
    bool isOpaque(int quad, Vec2 pixel) const;

    const Rect area;
    DrawList frame;
    std::vector<Thing> things;  // from back to front
    std::vector<int> pages;     // of the atlas, by quads
};
