#pragma once

#include "engine/scene/Component.h"

// The star exchange: always the same offers, but for the creature of the real month.
class Exchange : public Component {
   public:
    int ThisMonthDecoNum = 0;  // as it is on show

    void bind(Binder& b) override;
    void shown() override;

   private:
    Ref<class ScrollView> scroller;
};
