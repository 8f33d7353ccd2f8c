#include "figures/ways/Strolling.h"

#include "engine/base/Random.h"

Path strollFrom(Cell from, Cell middle, int reach) {
    constexpr int tries = 10;
    const auto near = [reach](int at) { return dice().between(at - reach, at + reach + 1); };
    for (int tried = 0; tried < tries; ++tried)
        if (const Cell target{near(middle.x), near(middle.y)}; isFree(target, animalWays))
            return findPath(from, target, animalWays);
    return {from};
}
