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
#include "world/player/GameManager.h"
#include "world/player/isBird_Action.h"
#include "world/player/isPlayerState.h"
#include "world/travel/HeadUp.h"
#include "world/travel/MapManager.h"
#include "world/travel/Place.h"

// Those who speak under a word rather than a name
enum class Voice { Mum = 129, Dad = 130, Player = 131, Loudspeaker = 132, Bird = 135, Chick = 139 };

inline std::string nameOf(Voice voice) { return T::W(static_cast<int>(voice)); }

Running say(Voice voice, auto... lines) { return stage().talk(nameOf(voice), {Line(lines).words...}); }

// A line that no tap shortens or takes away
inline Routine callOut(std::string speaker, Line line) {
    return hub().CString_->Cor_JustTextSetting2(std::move(speaker), std::move(line.words), 0.05);
}

inline Role you() { return hub().Player_isMe.get(); }
inline Routine walkTo(int x, int y) { return GameManager::GM_->MoveTargetPos({x, y}); }

inline isBird_Action& bird() { return *hub().Player_Bird; }

inline void birdHops() {
    bird().anim->vAxisRaw = -1;
    bird().anim->DownSpeed = 1;
}

inline void birdAppears(Vec2 besidePlayer) {
    bird().StopPetMove();
    bird().object().setPosition(hub().Player_isMe->object().position() + besidePlayer);
    bird().object().show();
}
