#pragma once

#include <array>
#include <string>

enum class View { Front, Back };

// How a pose moves the parts of a person. An arm turns round its shoulder, outwards and up, and stretches.
struct PoseFrame {
    struct Arm {
        float turn = 0, stretch = 1;
    };
    struct Step {
        float x = 0, y = 0;
    };
    std::array<Arm, 2> arms;
    std::array<Step, 2> legs;
    Step trunk, head;  // the trunk takes the head along
    int face = -1;     // instead of the person's own
};
