#pragma once

#include <functional>

#include "engine/base/Vec.h"
#include "engine/scene/Component.h"

// What follows a finger. All places and ways are in canvas units.
class Draggable : public Component {
   public:
    bool enabled = true;
    std::function<void(Vec2 at)> onBegin;
    std::function<void(Vec2 by)> onDrag;
    std::function<void()> onEnd;

    virtual bool touched() { return false; }  // says whether the finger only stops it
};
