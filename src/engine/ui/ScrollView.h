#pragma once

#include "engine/ui/Draggable.h"

// A box whose content is longer than itself and follows the finger. It keeps its position when its content is made
// anew.
class ScrollView final : public Draggable {
   public:
    float position() const;         // in canvas units from the top
    void scrollTo(float position);  // and rests there
    void stop() { speed = 0; }

    void created() override;
    bool canMove() const override;
    bool touched() override;
    void tick() override;
    void hidden() override;

   private:
    void moveTo(float position);

    float speed = 0;  // units a second
    float moved = 0;  // by the finger in this tick
    float way = 0;    // and since it took hold
    bool held = false;
};
