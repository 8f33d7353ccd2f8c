/*
 * Lays eggs beside its object, one try every five seconds, while the farm is in play or the road
 * allows it.
 */
#include "world/ChickenEgg.h"

#include "engine/Templates.h"
#include "farm/Tutorial1.h"
#include "hub/ControllCenter.h"
#include "world/MapManager.h"
#include "world/Road30016.h"

void ChickenEgg::configure(const Element& element) { EggGo = element.has("eggs"); }

Routine ChickenEgg::SpawnEveryFiveSeconds() {
    constexpr int eggsOnTheRoad = 5;
    // Without the road this goes on for ever; with it, the routine ends after five passes.
    for (int laid = 0; !hub().MM->_road30016 || laid < eggsOnTheRoad; ++laid) {
        const Tutorial1* farm = hub().MM->_ChickenFarm.get();
        if (farm ? farm->_nowplay : hub().MM->_road30016 && EggGo) lay();
        co_await seconds(5);
    }
}

void ChickenEgg::lay() {
    Object& egg = templates().create("egg", *object().parent());
    egg.setWorldPosition(object().worldPosition());
    egg.show();
}
