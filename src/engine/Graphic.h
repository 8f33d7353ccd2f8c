#pragma once

#include <string_view>

#include "engine/Component.h"
#include "engine/Vec.h"

class DrawList;

// A component that draws. `place` leads from its object's units to those of the view.
class Graphic : public Component {
   public:
    virtual void draw(DrawList& list, const Transform& place) = 0;

    // In the interface, after everything below its object: takes back a clip or an opacity that draw() pushed.
    virtual void drawn(DrawList&) {}

    // Pictures whose address begins like the group take another number: "Season/", 2 makes Season/Grass/2.
    virtual void renumber(std::string_view, int) {}

    int order = 0;  // among the parts of a figure of the world, higher ones on top
};
