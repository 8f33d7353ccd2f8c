#pragma once

#include "engine/scene/Routine.h"

// For a player whose local key and cloud user don't go together any more. Afterwards the signed-in user's id is both.
Routine HandleResaveCommand_Upload();    // the game on this device holds
Routine HandleResaveCommand_Download();  // the copy in the cloud holds, if there is one
