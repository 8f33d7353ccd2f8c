#pragma once

#include <optional>

#include "engine/Graphic.h"
#include "engine/Pictures.h"

// A picture in the world, one cell for every 80 of its pixels. A negative scale of its object mirrors it.
class Sprite : public Graphic {
   public:
    Colour tint;
    std::optional<Vec2> foot;  // what stands on the object's place, in pixels from the upper left; else its middle

    void show(PictureHandle picture) { shown_.set(std::move(picture)); }
    void show(std::string_view address) { show(pictures().at(address)); }
    void show(std::string_view family, int number);  // a number outside the array changes nothing

    void draw(DrawList& list, const Transform& place) override;

   private:
    ShownPicture shown_;
};
