#pragma once

#include "engine/Component.h"

// The talk box.
class CStringAni : public Component {
   public:
    static inline bool NowTuto = false;  // a guided scene runs, and nobody lives on by themselves meanwhile
};
