/*
 * Registers the farm with the hub: its components, its three ways in, and the egg harvest's bar
 * and result. All three entries load the same scene file and differ in what they arrange and
 * begin. The lambdas look the farm up only when they run.
 */
#include "farm/place/FarmPlaces.h"

#include "engine/scene/Templates.h"
#include "engine/ui/Canvas.h"
#include "farm/pickups/CropManager.h"
#include "farm/pickups/Field.h"
#include "farm/pickups/TriggerItem.h"
#include "farm/place/AutoAction.h"
#include "farm/place/AutoAction_Fish.h"
#include "farm/place/EggHarvest.h"
#include "farm/place/FarmObj.h"
#include "farm/place/FieldLesson.h"
#include "farm/place/Tutorial1.h"
#include "hub/ControllCenter.h"
#include "hub/hud/ResultPanel.h"
#include "world/travel/MapManager.h"
#include "world/travel/PlaceEntry.h"

namespace {

const std::string farmFile = "30000_ChickenHome";

// Needs the farm's scene to be built, so it is called from the entries' lambdas and not during
// registration.
Tutorial1& farm() { return *hub().MM->_ChickenFarm; }

// Both field entrances share this setup, and either one leads into the field lesson.
PlaceEntry field(PlaceId id) {
    return {.id = id,
            .file = farmFile,
            .headUp = &HeadUp::farm,
            .music = Music::Adventure,
            .arrange = [] { farm().FarmSetting(); },
            .begin = [] { farm().lesson->arrived(); }};
}

}  // namespace

void addFarmPlaces(ControllCenter& hub) {
    // Registers the component types, so that scene files and templates can refer to them by name.
    templates().component<AutoAction, AutoAction_Fish, FarmObj, TriggerItem, FoodOnTable, CropManager, Field>();

    hub.MM->behaviour(farmFile, &MapManager::_ChickenFarm);
    hub.MM->add(field(PlaceId::Farm));
    hub.MM->add(field(PlaceId::FarmByGate));
    hub.MM->add({.id = PlaceId::EggYard,
                 .file = farmFile,
                 .start = "Start_Eggs",
                 .headUp = &HeadUp::nothing,
                 .music = Music::Adventure,
                 .arrange = [] { farm().YardSetting(); },
                 .begin = [] { farm().eggs->EggGetFirstSetting(); }});

    // EggHarvest::created binds its texts and its clock inside this list, so the list has to exist
    // before the farm is built.
    hub.Trs_EggList = templates().create("farm/egg-list", layer("hud"));
    hub.PosEgg = hub.Trs_EggList->find("PosEgg");
    hub.Panel_Result->kinds.add(ResultKind::Eggs, [] { farm().eggs->FarmFinish(); });
}
