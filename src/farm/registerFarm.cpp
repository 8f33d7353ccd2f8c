#include "data/save/DataManager.h"
#include "farm/FarmCombiner.h"
#include "farm/FarmPlaces.h"
#include "farm/FishingManager.h"
#include "farm/MergeManager.h"
#include "farm/Panel_PotionDetail.h"
#include "farm/PotionControll.h"
#include "farm/Tutorial1.h"
#include "hub/ControllCenter.h"
#include "hub/Features.h"
#include "ui/scenes/Stage.h"
#include "world/travel/MapManager.h"

void registerFarm(ControllCenter& hub) {
    hub.merge = hub.manager<MergeManager>();
    hub._potion = hub.manager<PotionControll>();
    hub._potiondetail = hub.manager<Panel_PotionDetail>();
    hub._farmCom = hub.manager<FarmCombiner>();
    hub.MM->behaviour("30000_ChickenHome", &MapManager::_ChickenFarm);
    hub.stage->after({{147, 0}, {148, 1}, {149, 2}}, [&hub](int step) { return hub.MM->_ChickenFarm->Cor_Farm(step); });
    hub.stage->after(20, [&hub] {
        saved().Tutodata.Tuto_Farm = true;
        save(saved().Tutodata);
        hub.MM->_ChickenFarm->EggGetFirstSetting();
    });
    addFarmPlaces(*hub.MM);
    hub._fishingmanager = hub.manager<FishingManager>();
}
