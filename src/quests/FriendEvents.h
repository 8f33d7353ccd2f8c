#pragma once

#include "engine/base/NotBuilt.h"

// Pages of the phone behind the links that friends send. They take the messenger's place, and hide the phone's keys.
inline void openStageEvent() { NOT_BUILT(); }   // Lila's concert tickets
inline void openCouponEvent() { NOT_BUILT(); }  // Mika's coupons
