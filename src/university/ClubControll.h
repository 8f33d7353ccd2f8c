#pragma once

#include "engine/Component.h"
#include "engine/NotBuilt.h"

// The members of a club in their room.
class ClubControll : public Component {
   public:
    void NPCFirstSetting(int room) { NOT_BUILT(); }
};
