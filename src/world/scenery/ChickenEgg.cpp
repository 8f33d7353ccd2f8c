/*
 * Runs one routine per nest, which asks every five seconds whether an egg may be laid.
 */
#include "world/scenery/ChickenEgg.h"

#include "engine/scene/Templates.h"
#include "farm/pickups/Finds.h"
#include "farm/place/EggHarvest.h"
#include "farm/place/Tutorial1.h"

void ChickenEgg::configure(const Element& element) { EggGo = element.has("eggs"); }

Routine ChickenEgg::SpawnEveryFiveSeconds() {
    constexpr int eggsOnTheRoad = 5;
    co_await nextTick();  // its place stands
    const Tutorial1* farm = Tutorial1::here();
    // Rounds count, not eggs: on the road the loop ends after five even if EggGo is false. At the
    // farm it has no end.
    for (int laid = 0; farm || laid < eggsOnTheRoad; ++laid) {
        if (farm ? farm->eggs->_nowplay : EggGo)
            layEgg(farm ? farm->object() : *object().parent(), object().worldPosition());
        co_await seconds(5);
    }
}
