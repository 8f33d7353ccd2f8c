#pragma once

#include "engine/scene/Routine.h"

// What follows the first answers: the farm, the parents' home, the train and the guided first week. They are still to
// be told; until then the story goes on at the title, as if they were over.
Routine beginStory();

// As they would leave the player
void leaveOutOpeningScenes();
