/*
 * Works out the hearts left from the rows in the cart, and adds what those hearts can pay for.
 */
#include "endings/graduation/PotionCart.h"

#include <algorithm>

int PotionCart::heartsLeft() const {
    int hearts = love + heartsPerRun * runs;
    for (const Row& row : chosen) hearts -= PRICE_PER_ITEM * row.count;
    return hearts;
}

void PotionCart::add(int uid, int count) {
    // With 250 hearts left, a count of 5 becomes 2; with 99 nothing is added.
    if (most() > 0) chosen.push_back({uid, std::min(count, most())});
}
