#pragma once

#include "engine/Component.h"
#include "engine/NotBuilt.h"

// The arcade's arena, where aliens land.
class Acade_10001 : public Component {
   public:
    void Acade10001Setting() { NOT_BUILT(); }
    Routine Cor_ArenaStart(int step) {
        NOT_BUILT();
        co_return;
    }
};
