#pragma once

#include "engine/Routine.h"

// The scene in which the player comes to a new home.
Routine moveHouse(int house);
