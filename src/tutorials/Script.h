/*
 * Gives the scripts short ways to speak as the player, to walk and to bring on the bird, through
 * the figures that the hub holds. Both figures have to exist by the time of the call.
 */
#pragma once

// What the scripts of the opening, the prologue and the lessons say again and again

#include "data/texts/T.h"
#include "figures/Role.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Acting.h"
#include "hub/floor/Sounds.h"
#include "ui/scenes/CStringAni.h"
#include "ui/scenes/Line.h"
#include "ui/scenes/Stage.h"
#include "ui/scenes/Voices.h"
#include "world/player/GameManager.h"
#include "world/player/isBird_Action.h"
#include "world/player/isPlayerState.h"
#include "world/travel/HeadUp.h"
#include "world/travel/MapManager.h"
#include "world/travel/Place.h"

inline Role you() { return hub().Player_isMe.get(); }
inline Routine walkTo(int x, int y) { return GameManager::GM_->MoveTargetPos({x, y}); }

inline isBird_Action& bird() { return *hub().Player_Bird; }

inline void birdHops() {
    bird().anim->vAxisRaw = -1;
    bird().anim->DownSpeed = 1;
}

inline void birdAppears(Vec2 besidePlayer) {
    // The bird stops first and is shown last, so it is seen at its new place from the start.
    bird().StopPetMove();
    bird().object().setPosition(hub().Player_isMe->object().position() + besidePlayer);
    bird().object().show();
}
