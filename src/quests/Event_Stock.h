#pragma once

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// The stock game.
class Event_Stock : public Component {
   public:
    enum { FromLink = 0, WithTheBill = 1 };
    void StockFirstSetting(int kind) { NOT_BUILT(); }
};
