/*
 * Rolls on a table of per mille bands and turns the hits into rewards, either one by one or summed
 * up. Both ways count hits first, so the order of the rolls is lost.
 */
#include "quests/events/PrizeDraw.h"

#include "engine/base/Random.h"

std::vector<int> hitsOn(const Bands& bands, int rolls) {
    std::vector<double> weights;
    int left = 1000;
    for (const Band& band : bands) {
        weights.push_back(band.perMille);
        left -= band.perMille;
    }
    // The rest becomes the blanks' weight, so bands must not exceed 1000 together.
    weights.push_back(left);
    std::vector<int> hits(weights.size());
    while (rolls-- > 0) ++hits[dice().weighted(weights)];
    return hits;
}

Rewards drawOneByOne(const Bands& bands, int rolls) {
    const std::vector<int> hits = hitsOn(bands, rolls);
    Rewards won;
    for (std::size_t i = 0; i < bands.size(); ++i)
        for (int hit = 0; hit < hits[i]; ++hit) {
            won.push_back(bands[i].prize);
            if (!bands[i].oneOf.empty()) won.back().uid = dice().oneOf(bands[i].oneOf);
        }
    won.insert(won.end(), hits.back(), blank);
    return won;
}

Rewards drawInSums(const Bands& bands, int rolls) {
    const std::vector<int> hits = hitsOn(bands, rolls);
    Rewards won;
    for (std::size_t i = 0; i < hits.size(); ++i) {
        if (hits[i] == 0) continue;
        // The last count belongs to no band but to the blanks.
        won.push_back(i < bands.size() ? bands[i].prize : blank);
        // Three hits on 25 stars become one cell of 75.
        won.back().amount *= hits[i];
    }
    return won;
}
