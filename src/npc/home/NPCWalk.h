#pragma once

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"
#include "figures/PathFinder.h"

// The life of a guest in the player's home.
class NPCWalk : public Component {
   public:
    Ref<class UseCheck> _NPCUse;

    void startle() { NOT_BUILT(); }       // somebody came into the bathroom
    void FirstSetting() { NOT_BUILT(); }  // begins the routine anew
    void StopNPC() { NOT_BUILT(); }
    void StopNPC2() { NOT_BUILT(); }  // for a talk
    void StopNPC3() { NOT_BUILT(); }  // what they feel stays
    void MaskSkinSetting(int kind, int face) { NOT_BUILT(); }
    Routine MovePath(Cell target) {
        NOT_BUILT();
        co_return;
    }
    void State_Idle() { NOT_BUILT(); }
    void InviteStartCheck() { NOT_BUILT(); }  // leaves the seat and goes on with the visit
};
