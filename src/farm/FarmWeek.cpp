#include "farm/FarmWeek.h"

#include "data/records/ItemData.h"
#include "data/records/PotionData.h"
#include "data/save/DataManager.h"
#include "data/tables/ItemLists.h"
#include "engine/base/Random.h"
#include "farm/Tutorial1.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Bag.h"
#include "hub/floor/Bonus.h"
#include "hub/floor/Things.h"
#include "life/week/Weeks.h"
#include "world/travel/MapManager.h"

namespace {

constexpr int ripe = 1000;
enum Helper { AtThePlots, InTheYard };

// The more of its kind the player has collected, the more often it thinks of its work.
bool helps(Helper helper) {
    const int alpaca = saved().ClubData.FarmAlpaca[helper];
    return alpaca != -1 && dice().below(100) < itemCount(alpaca) / 100 * 10 + 10;
}

bool growPlots() {
    StatData& farm = change(saved().StatData);
    const int growth = 100 + bonus(BonusKind::FarmGrowth).whole();
    bool harvest = false;
    for (std::size_t plot = 0; plot < std::min(farm.FramGrow.size(), farm.FramKind.size()); ++plot) {
        int &crop = farm.FramKind[plot], &grown = farm.FramGrow[plot];
        grown = crop < 1 ? 0 : std::clamp(grown + growth, 0, ripe);
        if (grown < ripe || !helps(AtThePlots)) continue;
        addItem(std::exchange(crop, 0));
        grown = 0;
        harvest = true;
    }
    return harvest;
}

bool gatherWood() {
    bool any = false;
    for (bool& felled : change(saved().FurData).TreeReset) {
        if (felled || !helps(InTheYard)) continue;
        addItem(Item::Wood);
        any = felled = true;
    }
    return any;
}

bool gatherProduce() {
    CharacterData& farm = change(saved().Characterdata);
    bool any = false;
    for (std::size_t animal = 0; animal < std::min(farm.AnimalFarm.size(), farm.AnimalIngrCheck.size()); ++animal) {
        const int uid = farm.AnimalFarm[animal];
        if (farm.AnimalIngrCheck[animal] || !contains(LivestackList, uid) || !helps(InTheYard)) continue;
        addItem(uid == Item::Cow ? Item::Milk : Item::Truffle);
        any = farm.AnimalIngrCheck[animal] = true;
    }
    return any;
}

}  // namespace

void farmNewWeek() {
    change(saved().FurData).TreeReset.fill(false);
    for (auto& [uid, potion] : change(PotionList::PotionDataDic)) weekPasses(potion.Week);
    DecreaseLivestockWeek();
}

// The bag counts the weeks that an animal stays.
void DecreaseLivestockWeek() {
    CharacterData& farm = change(saved().Characterdata);
    for (const int uid : LivestackList) {
        ItemData* weeks = change(ItemList::ItemDataDic).find(uid);
        if (!weeks || --weeks->Num > 0) continue;
        ItemList::ItemDataDic.erase(uid);
        std::erase(farm.AnimalFarm, uid);
    }
    farm.AnimalIngrCheck.assign(farm.AnimalFarm.size(), false);
    if (const auto& yard = hub().MM->_ChickenFarm; yard && yard->object().shown()) yard->Set_Animal();
}

FarmNews growFarm() { return {growPlots(), chickHomeFinished() ? gatherProduce() : gatherWood()}; }

bool chickHomeFinished() { return saved().FurData.chickhomeStep >= 2; }

void sowTheGarden() {
    for (int& bed : CropManager::CropGet)
        if (bed == -1 && dice().chance(0.05f)) bed = dice().oneOf(Farm_num);
}
