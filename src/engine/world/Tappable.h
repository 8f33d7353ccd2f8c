#pragma once

#include <functional>

#include "engine/base/Vec.h"
#include "engine/scene/Component.h"

// What can be tapped, in the interface or in the world. A new handler takes the place of the old one.
class Tappable : public Component {
   public:
    std::function<void()> onTap;
};
