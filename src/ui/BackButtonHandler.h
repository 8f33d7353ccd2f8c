#pragma once

#include "engine/Component.h"

// What the back key closes.
class BackButtonHandler : public Component {
   public:
    static inline int currentState = 0;  // 0: the main screen
};
