#pragma once

#include "engine/Graphic.h"
#include "engine/Pictures.h"
#include "engine/ui/Box.h"

// A picture in a box. It keeps its proportions, and its own size where the box sets none.
class Image : public Graphic, public Content {
   public:
    void set(PictureHandle picture);
    void setTint(Colour colour) { tint = colour; }
    void setFill(float part) { fill = part; }  // so much of it is shown, from the left

    Vec2 measure(float room) override;
    void restyled() override;
    void draw(DrawList& list, const Transform& place) override;

   private:
    PictureHandle picture;  // the latest, for its size; what is drawn may still be the one before
    ShownPicture shown;
    std::string source;  // what its style names
    std::optional<Colour> tint;
    float fill = 1;
};
