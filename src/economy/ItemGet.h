#pragma once

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"
#include "hub/floor/Rewards.h"

// The one way in which the player gets things.
class ItemGet : public Component {
   public:
    void ItemCal(const Rewards& rewards) { NOT_BUILT(); }
    void show() {}
    void keep(Reward reward) { NOT_BUILT(); }
};
