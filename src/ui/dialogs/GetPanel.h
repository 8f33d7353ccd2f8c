#pragma once

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"
#include "hub/floor/Windows.h"

// The panel in which one thing of many is chosen.
class GetPanel : public Component {
   public:
    void GetPanelSetting(ChooserKind kind) { NOT_BUILT(); }
};
