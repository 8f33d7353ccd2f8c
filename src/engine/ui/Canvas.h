#pragma once

#include <string_view>

#include "engine/scene/Object.h"
#include "engine/ui/Plate.h"
#include "engine/ui/Touch.h"

class Box;

// The interface lies over what the camera shows. Its canvas is 270 × 480 units large on a 9:16 screen. Taller screens
// get more height and others more width; when a screen is wider than tall, everything is 1.3 times as large.
class Canvas {
   public:
    Canvas(Object& world, Object& interface);
    ~Canvas();

    // The layers by their names, in a fixed order, and "world", which lies behind them all
    Object& layer(std::string_view name);
    const Box& frame() const;  // the box around them
    bool widerThanTall() const { return size.x > size.y; }

    Touch touch;
    PlatePainter plates;

   private:
    void follow();

    Object &world, &interface;
    Vec2 size;
};

Canvas& canvas();
inline Object& layer(std::string_view name) { return canvas().layer(name); }
