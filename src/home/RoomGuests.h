#pragma once

#include "engine/scene/Component.h"

// Who else is in the player's room: the guests of this week, the housemate, creatures.
class RoomGuests : public Component {
   public:
    void InviteNPCFigureGet();
    void RoommateFigureGet();
    void CreatureCheck();
};
