/*
 * Adds two handlers to the zones of the map, under "shop" and "counter". Both open the shop popup
 * and then give the zone's number to the window; shop runs counter first and adds the door sound.
 */
#include "economy/ShopZones.h"

#include "economy/SanginControll.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Sounds.h"
#include "hub/floor/Windows.h"
#include "world/player/GameManager.h"
#include "world/travel/MapManager.h"

namespace {

void counter(const ZoneWords& words) {
    GameManager::GM_->StopCor();
    openPopup(Popup::Shop);
    hub()._sangin->SanginWindowFirstSetting(words.number());
}
void shop(const ZoneWords& words) {
    counter(words);
    sfx(Sfx::Door);
}

}  // namespace

void addShopZones(MapManager& places) {
    places.zones.add("shop", shop);
    places.zones.add("counter", counter);  // the same without the sound of steps
}
