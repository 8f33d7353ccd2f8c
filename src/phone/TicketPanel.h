#pragma once

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// How many tickets are drawn at once.
class TicketPanel : public Component {
   public:
    void Phone_PurchaseSetting(int kind) { NOT_BUILT(); }  // costumes 0, pet costumes 1, pets 2 to 4
};
