/*
 * Creates monsters from their templates and sets them wandering, either one at a given spot or a
 * den's random number of them.
 */
#include "creatures/monsters/Dens.h"

#include "creatures/monsters/Monster.h"
#include "engine/base/Random.h"
#include "engine/scene/Templates.h"

void populate(const Den& den, Object& wildlife, std::vector<Vec2> spots) {
    dice().shuffle(spots);
    // The spots cap the draw: with two spots, a draw of 3 gives two monsters.
    spots.resize(std::min<std::size_t>(spots.size(), dice().between(den.fewest, den.most + 1)));
    for (const Vec2 spot : spots) {
        Monster& monster = spawnMonster(den.monster, wildlife, spot);
        if (den.use) monster._otherUse = *den.use;
    }
}

Monster& spawnMonster(const char* kind, Object& wildlife, Vec2 spot) {
    auto& monster = templates().create(kind, wildlife).get<Monster>();
    monster.object().setWorldPosition(spot);
    monster.object().show();
    monster.StartMoveLoopSafe();
    return monster;
}
