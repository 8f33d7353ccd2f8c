#pragma once

#include "engine/ui/Button.h"

// Shows whether something is on. What a tap does is up to its owner.
class Switch : public Button {
   public:
    void set(bool on);
    bool on() const;
};
