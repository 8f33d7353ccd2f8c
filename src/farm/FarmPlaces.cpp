/*
 * Registers three ways into one and the same place file and a kitchen zone with the MapManager.
 * The entries differ in their arrange callback: one starts the egg collecting, the other two lay
 * out the farm, and each runs DogCheck first.
 */
#include "farm/FarmPlaces.h"

#include "farm/FarmCombiner.h"
#include "farm/Tutorial1.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Windows.h"
#include "world/travel/MapManager.h"
#include "world/travel/PlaceEntry.h"

namespace {

const std::string farmFile = "30000_ChickenHome";

void collectEggs() {
    hub().MM->_ChickenFarm->DogCheck();
    hub().MM->_ChickenFarm->EggGetFirstSetting();
}
void layOutFarm() {
    hub().MM->_ChickenFarm->DogCheck();
    hub().MM->_ChickenFarm->FarmSetting();
}

// The zone's number becomes the flag for the second kitchen: 1 gives true, 0 gives false.
void kitchen(const ZoneWords& words) {
    openPopup(Popup::Kitchen);
    hub()._farmCom->FarmCombiFirstSetting(words.number() == 1);
}

}  // namespace

void addFarmPlaces(MapManager& places) {
    places.add({.id = PlaceId::EggYard,
                .file = farmFile,
                .start = "Start_Eggs",
                .headUp = &HeadUp::nothing,
                .music = Music::Adventure,
                .arrange = collectEggs});
    // Without a .start, this entry keeps the field's default, unlike the egg yard.
    places.add({.id = PlaceId::FarmByGate,
                .file = farmFile,
                .headUp = &HeadUp::farm,
                .music = Music::Adventure,
                .arrange = layOutFarm});
    places.add({.id = PlaceId::Farm,
                .file = farmFile,
                .headUp = &HeadUp::farm,
                .music = Music::Adventure,
                .arrange = layOutFarm});
    places.zones.add("kitchen", kitchen);  // 0 or 1
}
