#pragma once

#include "hub/floor/Telling.h"

// Asking somebody over, for a week or for good

Refusal whyNotInvite(int npc);
void inviteHome(int npc);  // they may say no

std::optional<int> roommate();
Refusal whyNoRoommate();  // the home is too small
Refusal whyNotMoveIn(int npc);
void moveIn(int npc);
void moveOut();
