#include "world/scenery/ChickenEgg.h"

#include "engine/scene/Templates.h"
#include "farm/Tutorial1.h"
#include "hub/ControllCenter.h"
#include "world/places/Road30016.h"
#include "world/travel/MapManager.h"

void ChickenEgg::configure(const Element& element) { EggGo = element.has("eggs"); }

Routine ChickenEgg::SpawnEveryFiveSeconds() {
    constexpr int eggsOnTheRoad = 5;
    for (int laid = 0; !hub().MM->_road30016 || laid < eggsOnTheRoad; ++laid) {
        const Tutorial1* farm = hub().MM->_ChickenFarm.get();
        if (farm ? farm->_nowplay : hub().MM->_road30016 && EggGo) lay();
        co_await seconds(5);
    }
}

void ChickenEgg::lay() {
    Object& egg = templates().create("farm/egg", *object().parent());
    egg.setWorldPosition(object().worldPosition());
    egg.show();
}
