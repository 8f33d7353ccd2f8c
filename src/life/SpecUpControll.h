#pragma once

#include "engine/Component.h"
#include "engine/NotBuilt.h"

// Self-improvement: hearts for skills.
class SpecUpControll : public Component {
   public:
    bool opened = false;

    void _Exit() { NOT_BUILT(); }
    void Btn_GoClub(int kind) { NOT_BUILT(); }
};
