#pragma once

#include "engine/scene/Routine.h"

// From the black screen after the title into the player's life: the first one, the lesson that was interrupted, or a
// day like any other
Routine enterGame();

void showNews();
