#pragma once

#include "engine/Component.h"
#include "engine/NotBuilt.h"

// The choice at a piece of furniture, and the bar of what the player does there.
class SelectControll : public Component {
   public:
    void Btn_Select(int use) { NOT_BUILT(); }
};
