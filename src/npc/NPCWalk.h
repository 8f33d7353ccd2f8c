#pragma once

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// The life of a guest in the player's home.
class NPCWalk : public Component {
   public:
    Ref<class UseCheck> _NPCUse;

    void startle() { NOT_BUILT(); }       // somebody came into the bathroom
    void FirstSetting() { NOT_BUILT(); }  // begins the routine anew
    void StopNPC() { NOT_BUILT(); }
    void StopNPC2() { NOT_BUILT(); }  // for a talk
    void State_Idle() { NOT_BUILT(); }
    void InviteStartCheck() { NOT_BUILT(); }  // leaves the seat and goes on with the visit
};
