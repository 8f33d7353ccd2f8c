#pragma once

#include "engine/scene/Routine.h"

// The scenes of the prologue, in their order

Routine Cor_TutoRoomSetting();      // the estate agent shows the room, and it is furnished
Routine Cor_TutoParcelSetting();    // a parcel from home, a new hairstyle and a stolen lunch
Routine Cor_TutoSparrowToSchool();  // until the first class begins
Routine Cor_TutoAlba();             // from its end until the first shift begins
Routine theFirstNight();            // from its last hour to the title
