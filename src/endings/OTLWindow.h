#pragma once

#include "engine/Component.h"
#include "engine/NotBuilt.h"

// Achievement cards, shown one after the other.
class OTLWindow : public Component {
   public:
    void award(int card);  // once in a life; it waits its turn
    void showWaiting();

    void OTLOnSetting(int card) { NOT_BUILT(); }
    void HomeEventCheck() { NOT_BUILT(); }
};
