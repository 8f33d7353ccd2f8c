#pragma once

#include "engine/scene/Routine.h"

// The café after the graduation, where friends who found each other tell the player, couple after couple.
void seatCouple();
Routine tellNews();
