#pragma once

#include "engine/scene/Object.h"

// The alien hunt: one comes out of a portal each second until there were twenty, and after half a minute the player is
// sent home.
void MonsterStartFirstSetting(Object& wildlife, std::vector<Vec2> portals);

void catchAlien(Object& alien);
