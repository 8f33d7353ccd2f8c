#include "economy/ShopZones.h"

#include "economy/SanginControll.h"
#include "hub/ControllCenter.h"
#include "ui/dialogs/TrsBG.h"
#include "ui/effects/AudioControll.h"
#include "world/player/GameManager.h"
#include "world/travel/MapManager.h"

namespace {

constexpr int shopWindow = 4;

void counter(const ZoneWords& words) {
    GameManager::GM_->StopCor();
    hub()._trsBG->TrsBGFirstSetting(shopWindow);
    hub()._sangin->SanginWindowFirstSetting(words.number());
}
void shop(const ZoneWords& words) {
    counter(words);
    hub()._audio->effectSetting(18);
}

}  // namespace

void addShopZones(MapManager& places) {
    places.zones.add("shop", shop);
    places.zones.add("counter", counter);  // the same without the sound of steps
}
