#pragma once

#include "engine/scene/Routine.h"

// Left alone at home, the player finds something to do, does it, and is handed back to find the next thing.
Routine AutoMovingPath_Home();
