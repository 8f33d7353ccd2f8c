#pragma once

#include "engine/scene/Component.h"

// The levels of the world, from the ground upwards. What lies flat covers whatever came before it in the tree; from
// Standing on, things are drawn in the order of their feet.
enum class SortLevel { Sky, Ground, Floor, Standing, Overhead };

// Says that an object and all below it are drawn together, as one figure. Things that draw something and are in no
// such group are figures of their own that stand on the floor.
class SortGroup final : public Component {
   public:
    explicit SortGroup(SortLevel level = SortLevel::Standing, float feet = 0) : level(level), feet(feet) {}

    SortLevel level;
    float feet;  // where it stands, above its object's place
};
