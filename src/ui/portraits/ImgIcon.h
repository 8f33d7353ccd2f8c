#pragma once

#include "engine/scene/Component.h"

// A mark on a cell: something is special, or in use.
class ImgIcon : public Component {
   public:
    void iconSetting(int icon);  // of IconSprite
};
