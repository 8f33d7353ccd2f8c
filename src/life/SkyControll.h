#pragma once

#include "engine/Component.h"
#include "engine/NotBuilt.h"

// The sky over the place, with the season's tiles under it.
class SkyControll : public Component {
   public:
    void SkyCheck() { NOT_BUILT(); }
    void SkySetting(int kind) { NOT_BUILT(); }
    void TileSetting() { NOT_BUILT(); }
};
