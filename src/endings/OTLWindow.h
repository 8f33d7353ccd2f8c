#pragma once

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// Achievement cards, shown one after the other.
class OTLWindow : public Component {
   public:
    void OTLOnSetting() { NOT_BUILT(); }
    void HomeEventCheck() { NOT_BUILT(); }
};
