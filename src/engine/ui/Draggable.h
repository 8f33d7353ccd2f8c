#pragma once

#include <functional>

#include "engine/base/Vec.h"
#include "engine/scene/Component.h"

// What follows a finger. All places and ways are in canvas units.
class Draggable : public Component {
   public:
    static constexpr float slip = 15;  // so far an unsteady finger may move as it taps

    std::function<void(Vec2 at)> onBegin;
    std::function<void(Vec2 by)> onDrag;
    std::function<void()> onEnd;

    virtual bool canMove() const { return true; }
    virtual bool touched() { return false; }  // says whether the finger only stops it
};
