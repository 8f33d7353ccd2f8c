#pragma once

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// Achievement cards, shown one after the other.
class OTLWindow : public Component {
   public:
    void award(int card);  // once in a life; it waits its turn
    void showWaiting();

    void OTLOnSetting(int card) { NOT_BUILT(); }
    void HomeEventCheck() { NOT_BUILT(); }
};
