#pragma once

#include "engine/scene/Component.h"

// While it is on, its object and all below it are drawn behind everything in the world that is no backdrop, the sky
// and the ground included. Among themselves, backdrops keep their usual order.
class Backdrop final : public Component {
   public:
    bool on = false;
    bool away = false;  // and isn't drawn at all
};
