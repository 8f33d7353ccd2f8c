#pragma once

#include "engine/scene/Routine.h"

// The scene of the mushroom glade: the player brings Nora 25 mushrooms, and something has followed them.
Routine helpNora(Ref<class Road30004> forest);
