#pragma once

#include "engine/base/Ref.h"

class ControllCenter;

// The game on a running engine: it opens as it does for every player.
class Game {
   public:
    Game();
    ~Game();  // everything is on disk when it is gone

    void open();  // the first page, as for every player

   private:
    Ref<ControllCenter> hub;
};
