#pragma once

#include "engine/scene/Routine.h"

// A visit to the arena, as a scene: the saucer arrives and the match begins. The first time, the host explains it all.
Routine Cor_ArenaStart();
