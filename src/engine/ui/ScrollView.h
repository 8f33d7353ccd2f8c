#pragma once

#include "engine/ui/Draggable.h"

// A box whose content is longer than itself and follows the finger. It keeps its position when its content is made
// anew.
class ScrollView final : public Draggable {
   public:
    float position() const;  // in canvas units from the top
    void scrollTo(float position);
    void stop() { speed = 0; }

    void created() override;
    void touched() override { stop(); }
    void tick() override;
    void hidden() override;

   private:
    float speed = 0;  // units a second
    float moved = 0;  // by the finger in this tick
    bool held = false;
};
