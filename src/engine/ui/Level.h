#pragma once

#include "engine/drawing/Graphic.h"

// A bar that is full from the left to a part of its length
class Level : public Graphic {
   public:
    explicit Level(float part) : part(part) {}

    float part;  // 0 to 1

    void draw(DrawList& list, const Transform& place) override;
};
