#pragma once

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// The sky over the place, with the season's tiles under it.
class SkyControll : public Component {
   public:
    void SkyCheck() { NOT_BUILT(); }
    void SkySetting(int kind) { NOT_BUILT(); }
    void TileSetting() { NOT_BUILT(); }
};
