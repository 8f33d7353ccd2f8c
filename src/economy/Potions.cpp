/*
 * Drinks potions from the bag. UsePotionItem checks that one is held, then looks it up in the sips
 * table: a hit changes energy or a skill at once, while the others are entered in PotionDataDic
 * for four weeks if a slot is free. Only after that has worked is the potion taken from the bag
 * and the first step counted, so a refused potion is kept.
 */
#include "economy/Potions.h"

#include <algorithm>

#include "data/records/PotionData.h"
#include "data/save/DataManager.h"
#include "data/tables/GameTables.h"
#include "data/tables/ItemLists.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Format.h"
#include "engine/base/Log.h"
#include "farm/crafting/PotionControll.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Bag.h"
#include "hub/floor/Counting.h"
#include "hub/floor/Telling.h"
#include "hub/hud/NeedBars.h"
#include "quests/FirstSteps.h"

namespace {

// Potions that do their work at once. Those without a skill give energy.
struct Sip {
    int potion, amount, word;
    std::int64_t SkillData::* forgotten = nullptr;
};
constexpr Sip sips[]{
    {Item::PepPotion, 30, 35},
    {Item::SuperPepPotion, 60, 35},
    {Item::EpicPepPotion, 90, 35},
    {85, 100, 21, &SkillData::S_Cook},
    {132, 1000, 21, &SkillData::S_Cook},
    {86, 100, 23, &SkillData::S_Clean},
    {133, 1000, 23, &SkillData::S_Clean},
    {87, 100, 22, &SkillData::S_Talking},
    {134, 1000, 22, &SkillData::S_Talking},
    {88, 100, 20, &SkillData::S_Study},
    {135, 1000, 20, &SkillData::S_Study},
    {89, 100, 19, &SkillData::S_Power},
    {136, 1000, 19, &SkillData::S_Power},
};

void drink(const Sip& sip) {
    if (sip.forgotten) {
        std::int64_t& skill = change(saved().Skilldata).*sip.forgotten;
        // A skill stops at 0: with 60 points, a potion of 100 leaves 0, not -40.
        skill = std::max<std::int64_t>(skill - sip.amount, 0);
    } else {
        change(saved().StatData).isEnergy += static_cast<float>(sip.amount);
        hub().needs->EnergySetting();
    }
    toast(fill(format(T::S2(70), T::W(sip.word)), {{"num", wholeNumber(sip.amount)}}));  // “{0} changed by {num}!”
}

// All others work for four weeks, or for four weeks longer.
bool beginToWork(int potion) {
    constexpr int weeks = 4;
    auto& working = PotionList::PotionDataDic;
    // Asked before the entry is made below, since afterwards it would be there in any case. A
    // potion already at work needs no new slot, so it can be prolonged while all slots are taken.
    const bool longer = working.contains(potion);
    if (!longer && std::ssize(working) >= potionSlots()) {
        refuse(T::S(3));  // “That's the limit!”
        return false;
    }
    // A potion with Week 2 and MaxWeek 4 goes on with 6 and 8.
    change(working)[potion].Week += weeks;
    working[potion].MaxWeek += weeks;
    toast(format(T::S2(longer ? 73 : 72), TextSetting::Txt_Item_Lang.at(potion)));  // “{0} lasts 4 weeks longer!”
    return true;
}

}  // namespace

// Where PotionSlotAdd holds 2 for the house level, 3 + 2 = 5 potions can work.
int potionSlots() {
    constexpr int inEveryHome = 3;
    return inEveryHome + PotionSlotAdd.at(saved().FurData.HouseLV);
}

bool UsePotionItem(int potion) {
    if (!contains(Potion_num, potion) || itemCount(potion) < 1) {
        logWarning(format("[UsePotionItem] ItemDataDic에서 포션 ID({0})를 찾을 수 없음", potion));
        return false;
    }
    if (const auto sip = std::ranges::find(sips, potion, &Sip::potion); sip != std::end(sips)) drink(*sip);
    else if (!beginToWork(potion)) return false;
    std::ignore = takeItem(potion);
    hub()._potion->PotionSetting();
    countFirstStep(FirstSteps::PotionsDrunk);
    return true;
}
