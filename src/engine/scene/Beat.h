#pragma once

#include <vector>

#include "engine/scene/Component.h"

// The shown components that share a hook, called one after the other.
class Beat {
   public:
    Beat(void (Component::*hook)(), int Component::* slot) : hook(hook), slot(slot) {}
    void join(Component& component);
    void leave(Component& component);
    void run();

   private:
    void (Component::*hook)();
    int Component::* slot;  // its index in the list
    std::vector<Component*> members;
    bool gaps = false;
};
