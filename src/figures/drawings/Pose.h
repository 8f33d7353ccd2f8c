#pragma once

#include <array>

enum class View { Front, Back };

// How a frame of an animation moves the parts of a person. An arm turns round its shoulder, outwards and up, and
// stretches; all others move up and down.
struct Pose {
    struct Arm {
        float turn = 0, stretch = 1;
    };
    View view = View::Front;
    std::array<Arm, 2> arms;
    std::array<float, 2> legs{};
    float trunk = 0, head = 0;  // the trunk takes the head along
    int face = -1;              // instead of the person's own
};
