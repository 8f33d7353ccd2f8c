#pragma once

#include <functional>

#include "engine/base/Vec.h"
#include "engine/scene/Component.h"

// Marks a figure, one with a SortGroup, that is seen through whatever stands before it, as long as it wants to be.
class SeenThrough final : public Component {
   public:
    SeenThrough(const Rect& body, std::function<bool()> wanted) : body(body), wanted(std::move(wanted)) {}

    Rect body;  // that must be seen, around its object
    std::function<bool()> wanted;
};
