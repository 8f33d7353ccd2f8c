#pragma once

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// The choice at a piece of furniture, and the bar of what the player does there.
class SelectControll : public Component {
   public:
    void Btn_Select(int use) { NOT_BUILT(); }
};
