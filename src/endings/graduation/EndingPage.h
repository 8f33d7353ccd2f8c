#pragma once

#include "engine/scene/Component.h"
#include "hub/floor/Sounds.h"

// One of the pages at the end of a run. Each has a routine that lasts until the player has turned it.
class EndingPage : public Component {
   protected:
    void turn() {
        sfx(Sfx::Click);
        turned = true;
    }
    Until untilTurned() {
        return until([this] { return turned; });
    }

   private:
    bool turned = false;
};
