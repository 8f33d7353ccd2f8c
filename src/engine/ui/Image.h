#pragma once

#include "engine/drawing/Graphic.h"
#include "engine/pictures/Pictures.h"
#include "engine/ui/Box.h"

// A picture in a box. It keeps its proportions, and its own size where the box sets none.
class Image final : public Graphic, public Content {
   public:
    void show(PictureHandle picture);
    void show(std::string_view address) { show(pictures().at(address)); }
    void show(std::string_view family, int number);  // a number outside the array changes nothing
    void clear() { shown_ = {}; }                    // the old picture isn't seen until the next one is ready
    const PictureHandle& picture() const { return latest; }

    std::optional<Colour> tint;  // otherwise its style's
    float part = 1;              // so much of it is shown, from the left

    Vec2 measure(float room) override;
    void restyled() override;
    void hidden() override { shown_.forget(); }
    void draw(DrawList& list, const Transform& place) override;

   private:
    PictureHandle latest;  // what is drawn may still be the one before
    ShownPicture shown_;
    std::string named;  // by its style
};
