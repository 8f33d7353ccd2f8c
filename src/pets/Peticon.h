#pragma once

#include "engine/pictures/Pictures.h"
#include "engine/scene/Component.h"
#include "figures/drawings/PetDrawing.h"

// A pet in a panel that shows itself from the front and from behind, a second each. Stands on an image.
//     <img id="_peticon" component="Peticon" w="60" h="60"/>
class Peticon : public Component {
   public:
    void OnlyImgSetting(const PetLook& look);
    void PetNumSetting(int species);

    void shown() override { start(turn()); }

   private:
    Routine turn();
    void showSide();

    std::array<PictureHandle, 2> sides;
    bool fromBehind = false;
};
