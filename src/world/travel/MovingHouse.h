#pragma once

#include "engine/scene/Routine.h"

// The scene in which the player comes to a new home.
Routine moveHouse(int house);
