#pragma once

#include <cmath>

// How a change gathers and loses speed. Any function that leads from 0 to 1 will do.
struct Ease {
    using Curve = float (*)(float);

    static float linear(float t) { return t; }
    static float inOutSine(float t) { return (1 - std::cos(t * 3.14159265f)) / 2; }
    static float inQuad(float t) { return t * t; }
    static float outQuad(float t) { return 1 - inQuad(1 - t); }
    static float inCubic(float t) { return t * t * t; }
    static float outCubic(float t) { return 1 - inCubic(1 - t); }
    static float smoothStep(float t) { return t * t * (3 - 2 * t); }

    // Past 1 and back
    static float outBack(float t) { return 1 + (t - 1) * (t - 1) * (2.70158f * (t - 1) + 1.70158f); }
};
