#pragma once

#include <optional>

#include "engine/drawing/Graphic.h"
#include "engine/pictures/Pictures.h"

// A picture in the world. A negative scale of its object mirrors it.
class Sprite final : public Graphic {
   public:
    Colour tint;
    std::optional<float> ground;  // the line that stands on the object's place, from the top of the picture, or from
                                  // its bottom when below 0; otherwise its middle lies there

    void show(PictureHandle picture);
    void show(std::string_view address);
    void show(std::string_view family, int number);  // a number outside the array changes nothing
    const std::string& shownAddress() const { return address; }
    void renumber(std::string_view group, int number) override;

    void hidden() override { shown_.forget(); }

    std::optional<Rect> ink();  // what one sees of it, around its object

    void draw(DrawList& list, const Transform& place) override;

   private:
    ShownPicture shown_;
    std::string address;  // if it was shown by one
};
