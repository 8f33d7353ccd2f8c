#include "farm/FarmPlaces.h"

#include "farm/FarmCombiner.h"
#include "farm/Tutorial1.h"
#include "hub/ControllCenter.h"
#include "ui/dialogs/TrsBG.h"
#include "world/travel/MapManager.h"
#include "world/travel/PlaceEntry.h"

namespace {

const std::string farmFile = "30000_ChickenHome";
constexpr int kitchenWindow = 3;

void collectEggs() {
    hub().MM->_ChickenFarm->DogCheck();
    hub().MM->_ChickenFarm->EggGetFirstSetting();
}
void layOutFarm() {
    hub().MM->_ChickenFarm->DogCheck();
    hub().MM->_ChickenFarm->FarmSetting();
}

void kitchen(const ZoneWords& words) {
    hub()._trsBG->TrsBGFirstSetting(kitchenWindow);
    hub()._farmCom->FarmCombiFirstSetting(words.number() == 1);
}

}  // namespace

void addFarmPlaces(MapManager& places) {
    places.add({.id = 30000,
                .file = farmFile,
                .start = "Start_Eggs",
                .headUp = &HeadUp::nothing,
                .music = 0,
                .arrange = collectEggs});
    places.add({.id = 30014, .file = farmFile, .headUp = &HeadUp::farm, .music = 0, .arrange = layOutFarm});
    places.add({.id = 30017, .file = farmFile, .headUp = &HeadUp::farm, .music = 0, .arrange = layOutFarm});
    places.zones.add("kitchen", kitchen);  // 0 or 1
}
