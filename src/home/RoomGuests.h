#pragma once

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// Who else is in the player's room: the guests of this week, the housemate, creatures.
class RoomGuests : public Component {
   public:
    void InviteNPCFigureGet();
    void RoommateFigureGet();
    void CreatureCheck();
    void showHeart(int npc) { NOT_BUILT(); }  // over a guest who is in love with another, and a blush
    void endVisits();                         // with the week
};
