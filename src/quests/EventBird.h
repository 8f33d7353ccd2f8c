#pragma once

#include "engine/base/NotBuilt.h"

// The bird that turns up somewhere else on the screen every three seconds of a shift, with eggs for whoever taps it.
class EventBird {
   public:
    static void comeAndGo() { NOT_BUILT(); }  // a new shift: nobody has tapped it yet
    static void leave() { NOT_BUILT(); }
};
