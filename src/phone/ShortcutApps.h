#pragma once

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// The apps that stand for a counter in town, and their dots.
class ShortcutApps : public Component {
   public:
    void BuffAppCheck() { NOT_BUILT(); }
    void PetmenuDotSetting() { NOT_BUILT(); }
};
