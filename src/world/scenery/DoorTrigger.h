#pragma once

#include "engine/scene/Object.h"

// A door that opens for whoever walks through it: a zone with the pictures "open" and "closed".
class DoorTrigger : public Component {
   public:
    void bind(Binder& b) override;
    void contactBegan(Collider& other) override;
    void contactEnded(Collider& other) override;

   private:
    void show(bool opened);

    Ref<Object> open, closed;
};
