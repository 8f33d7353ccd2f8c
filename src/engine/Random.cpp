/*
 * Gives random numbers from a seeded source. The Random made last is the one dice() returns, so
 * one must be alive before dice() is called.
 */
#include "engine/Random.h"

namespace {
Random* current = nullptr;
}

Random& dice() { return *current; }

Random::Random(std::uint64_t seed) : source(seed) { current = this; }
Random::~Random() { current = nullptr; }

// `top` itself is left out: between(1, 4) gives 1, 2 or 3. An empty range gives `lowest`.
int Random::between(int lowest, int top) {
    if (top <= lowest) return lowest;
    const auto choices = static_cast<std::uint64_t>(std::int64_t{top} - lowest);
    return static_cast<int>(lowest + static_cast<std::int64_t>(source() % choices));
}

float Random::real(float lowest, float highest) {
    constexpr double steps = 1 << 24;
    // Dividing by steps - 1 lets the largest 24-bit number reach `highest` itself.
    return static_cast<float>(lowest + (highest - lowest) * (static_cast<double>(source() >> 40) / (steps - 1)));
}
