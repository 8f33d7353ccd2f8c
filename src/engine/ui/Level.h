#pragma once

#include "engine/Graphic.h"

// A bar that is full to a part, from the left
class Level : public Graphic {
   public:
    explicit Level(float part) : part(part) {}
    void fill(float to) { part = to; }  // 0 to 1
    float filled() const { return part; }
    void draw(DrawList& list, const Transform& place) override;

   private:
    float part;
};
