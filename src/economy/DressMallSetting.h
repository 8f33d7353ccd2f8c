/*
 * A scene component with two calls for the mall, both marked NOT_BUILT.
 */
#pragma once

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// The costume mall.
class DressMallSetting : public Component {
   public:
    void Get_AdsDraw(int count, int kind) { NOT_BUILT(); }
    void TicketSetting() { NOT_BUILT(); }
};
