/*
 * Scores care for the hamster, adds it to the matching need and reads a mood from all four.
 */
#include "pets/hamster/Hamster.h"

#include <algorithm>

#include "engine/base/Random.h"

namespace Hamster {

Stage HamGrowCal(const HamData& hamster) { return hamster.HamGrow < 333 ? Baby : hamster.HamGrow < 666 ? Kid : Teen; }

// A big one turns up its nose at every third meal and bath.
int drawScore(Stage stage, Care care) {
    return stage == Teen && (care == Eat || care == Wash) && dice().below(3) == 0 ? disliked : liked;
}

bool finish(HamData& hamster, Care care, int score) {
    // Care values index needs, so both must keep the same order. At 45, a liked care's 10 stops at
    // 50.
    hamster.*needs[care] = std::min(hamster.*needs[care] + static_cast<float>(score), full);
    if (score == liked) ++hamster.HamGrow;
    if (hamster.HamGrow < grownUp) return false;
    hamster.HamGrow = 0;
    return true;
}

Mood moodOf(const HamData& hamster) {
    constexpr Mood forlorn{1, 453}, happy{10, 458}, wants[]{{13, 454}, {6, 455}, {47, 456}, {59, 457}};
    if (std::ranges::all_of(needs, [&](auto need) { return hamster.*need <= 0; })) return forlorn;
    // The first low need wins: hunger hides a lack of fun.
    for (std::size_t need = 0; need < needs.size(); ++need)
        if (hamster.*needs[need] < low) return wants[need];
    return happy;
}

}  // namespace Hamster
