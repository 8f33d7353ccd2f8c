/*
 * Moves the saved farm forward in time. farmNewWeek stands the trees up again, ages the potions
 * and then the livestock; growFarm lets the plots grow and has the helpers reap and gather. Each
 * piece of work a helper might do costs a roll in helps().
 */
#include "farm/FarmWeek.h"

#include "data/records/ItemData.h"
#include "data/records/PotionData.h"
#include "data/save/DataManager.h"
#include "data/tables/ItemLists.h"
#include "engine/base/Random.h"
#include "farm/Crops.h"
#include "farm/Livestock.h"
#include "farm/pickups/CropManager.h"
#include "farm/place/Tutorial1.h"
#include "hub/floor/Bag.h"
#include "hub/floor/Bonus.h"
#include "hub/floor/Things.h"
#include "life/week/Weeks.h"

namespace {

// The test for noHelper comes first, so helperChance is never asked about -1.
bool helps(FarmHelper helper) {
    const int creature = saved().ClubData.FarmAlpaca[helper];
    return creature != noHelper && dice().below(100) < helperChance(creature);
}

// Each standing tree gets its own roll. felled is a reference, so setting it marks the tree in the
// save.
bool gatherWood() {
    bool any = false;
    for (bool& felled : change(saved().FurData).TreeReset) {
        if (felled || !helps(InTheYard)) continue;
        addItem(Item::Wood);
        any = felled = true;
    }
    return any;
}

// hasProduce has just been true, so collectProduce returns true and can't set any back to false.
bool gatherProduce() {
    bool any = false;
    for (int slot = 0; slot < std::ssize(saved().Characterdata.AnimalFarm); ++slot)
        if (hasProduce(slot) && helps(InTheYard)) any = collectProduce(slot);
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
        // The item's Num is the weeks left: 2 becomes 1 and the animal stays, 1 becomes 0 and it
        // goes from the items and from the farm.
        if (!weeks || --weeks->Num > 0) continue;
        ItemList::ItemDataDic.erase(uid);
        std::erase(farm.AnimalFarm, uid);
    }
    // This comes after the erasing, so that there is again one flag for each animal, all
    // uncollected.
    farm.AnimalIngrCheck.assign(farm.AnimalFarm.size(), false);
    if (Tutorial1* yard = Tutorial1::here()) yard->Set_Animal();
}

// Without a bonus, a crop sown at 1 is ripe on the tenth call. If the helper's roll fails, it
// stays at ripeCrop and is tried again next time.
bool growPlots() {
    const StatData& farm = saved().StatData;
    const int growth = 100 + bonus(BonusKind::FarmGrowth).whole();
    bool harvest = false;
    for (int plot = 0; plot < std::ssize(farm.FramKind); ++plot) {
        tend(plot, growth);
        if (farm.FramGrow[plot] < ripeCrop || !helps(AtThePlots)) continue;
        reap(plot);
        harvest = true;
    }
    return harvest;
}

// Braces evaluate from left to right, so the plots come first. The yard's helper brings wood until
// the chicks' home is finished, then produce.
FarmNews growFarm() { return {growPlots(), chickHomeFinished() ? gatherProduce() : gatherWood()}; }

void sowTheGarden() {
    for (int& bed : CropManager::CropGet)
        if (bed == CropManager::empty && dice().chance(0.05f)) bed = dice().oneOf(Farm_num);
}
