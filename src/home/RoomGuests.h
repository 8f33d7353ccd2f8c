#pragma once

#include "engine/scene/Component.h"

// Who else is in the player's room: the guests of this week, the roommate, creatures. Each call brings those who are
// missing, and nobody twice.
class RoomGuests : public Component {
   public:
    void InviteNPCFigureGet();
    void comeBack();           // who said yes this week, after the game was closed
    void RoommateFigureGet();  // and whoever has moved out is gone
    void CreatureCheck();

    void redress(int npc);    // after the player has changed what they wear
    void showHeart(int npc);  // over a guest who is in love with another, and a blush
    void endVisits();         // with the week

   private:
    Routine InvokeWithDelay();
    void InviteFigure(int npc);

    Running arriving;
};
