#pragma once

#include <array>

#include "engine/pictures/Pictures.h"
#include "engine/scene/Object.h"

class Sprite;

// How a creature or a monster looks: a drawing from the front and one from behind, which breathe, waddle along, leap at
// things and bow. It stands inside whoever moves it:
//     <place id="Figure" use="figures/creature"/>
class CreatureFigure : public Component {
   public:
    void wear(int creature);

    bool walks = false;
    void turnTo(Vec2 way);  // it shows its back as long as it walks upwards
    bool showsBack() const { return fromBehind; }
    void leap();  // forward and back
    void bow();   // twice, in bowTime
    static constexpr double bowTime = 2;

    void bind(Binder& b) override;
    void tick() override;

   private:
    void showBack(bool back);

    Ref<Sprite> picture;
    std::array<PictureHandle, 2> sides;  // both are held, so that it turns at once
    bool fromBehind = false, looksRight = false;
    double time = 0, leapLeft = 0, bowLeft = 0;
};
