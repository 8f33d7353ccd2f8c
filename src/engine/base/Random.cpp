#include "engine/base/Random.h"

namespace {
Random* current = nullptr;
}

Random& dice() { return *current; }

// The first one is the game's. Others come and go for those who need the same numbers again.
Random::Random(std::uint64_t seed) : source(seed) {
    if (!current) current = this;
}
Random::~Random() {
    if (current == this) current = nullptr;
}

int Random::between(int lowest, int top) {
    if (top <= lowest) return lowest;
    const auto choices = static_cast<std::uint64_t>(std::int64_t{top} - lowest);
    return static_cast<int>(lowest + static_cast<std::int64_t>(source() % choices));
}

float Random::real(float lowest, float highest) {
    constexpr double steps = 1 << 24;
    return static_cast<float>(lowest + (highest - lowest) * (static_cast<double>(source() >> 40) / (steps - 1)));
}
