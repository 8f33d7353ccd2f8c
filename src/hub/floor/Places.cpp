/*
 * Sends the player to a place, calling StopCor() before VillageCheck() takes over.
 */
#include "hub/floor/Places.h"

#include "hub/ControllCenter.h"
#include "world/player/GameManager.h"
#include "world/travel/MapManager.h"

void travelTo(PlaceId place) {
    GameManager::GM_->StopCor();
    hub().MM->VillageCheck(place);
}
