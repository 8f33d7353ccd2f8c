#pragma once

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// The arcade's arena, where aliens land.
class Acade_10001 : public Component {
   public:
    void Acade10001Setting() { NOT_BUILT(); }
    Routine Cor_ArenaStart(int step) {
        NOT_BUILT();
        co_return;
    }
};
