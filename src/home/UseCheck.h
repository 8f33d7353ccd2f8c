#pragma once

#include "engine/scene/Component.h"

// Which piece of furniture somebody uses or walks to.
class UseCheck : public Component {
   public:
    int Use = -1;  // its kind; -1 is none
    int Kind = 0;  // of whom: 0 the player, 1 a guest, 2 the housemate
    int Index = -1;
};
