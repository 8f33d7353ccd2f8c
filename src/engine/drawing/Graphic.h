#pragma once

#include <string_view>

#include "engine/base/Vec.h"
#include "engine/scene/Component.h"

class DrawList;

// A component that draws. `place` leads from its object's units to those of the view.
class Graphic : public Component {
   public:
    virtual void draw(DrawList& list, const Transform& place) = 0;
    virtual void drawOver(DrawList& list, const Transform& place) {}  // in the interface, after all that is below it

    // Whether all that is below its object belongs to it and lies on it, in the order of the tree. A clip or an opacity
    // that draw() pushes holds for that, too. Otherwise they are parts of a figure, each with its order.
    virtual bool frames() const { return false; }

    // Pictures whose address begins like the group take another number: "Season/", 2 makes Season/Grass/2.
    virtual void renumber(std::string_view, int) {}

    int order = 0;  // higher ones on top
};
