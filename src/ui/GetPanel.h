#pragma once

#include "engine/Component.h"
#include "engine/NotBuilt.h"

// The panel in which one thing of many is chosen.
class GetPanel : public Component {
   public:
    void GetPanelSetting(int list) { NOT_BUILT(); }
};
