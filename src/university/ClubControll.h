#pragma once

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// The members of a club in their room.
class ClubControll : public Component {
   public:
    void NPCFirstSetting(int room) { NOT_BUILT(); }
};
