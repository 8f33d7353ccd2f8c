#pragma once

#include "engine/base/Vec.h"

// What the score has lost rises from that place of the world, and fades.
void ShowDamage(int amount, Vec2 place);
