#pragma once

#include "engine/ui/Draggable.h"

// For what can't wait until the finger is lifted again
class OnPress final : public Draggable {
   public:
    explicit OnPress(std::function<void()> pressed) : pressed(std::move(pressed)) {}

    bool touched() override {
        pressed();
        return false;
    }

   private:
    std::function<void()> pressed;
};
