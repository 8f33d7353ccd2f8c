#pragma once

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// The life of a guest in the player's home.
class NPCWalk : public Component {
   public:
    Ref<class UseCheck> _NPCUse;

    void startle() { NOT_BUILT(); }  // somebody came into the bathroom
};
