/*
 * A scene component that holds one public flag, which starts out false.
 */
#pragma once

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// Self-improvement: hearts for skills.
class SpecUpControll : public Component {
   public:
    bool opened = false;

    void _Exit() { NOT_BUILT(); }
    void Btn_GoClub(int kind) { NOT_BUILT(); }
};
