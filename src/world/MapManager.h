#pragma once

#include <vector>

#include "engine/Component.h"

// The places, and the ways between them.
class MapManager : public Component {
   public:
    Ref<class RoomControll> NowRoom_;  // the room of the house that is shown
    std::vector<Ref<class NPCWalk>> InviteNPC;
};
