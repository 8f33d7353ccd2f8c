#include "economy/Pantry.h"

#include "data/records/PotionData.h"
#include "data/save/DataManager.h"
#include "data/tables/GameTables.h"
#include "data/tables/ItemLists.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Format.h"
#include "engine/base/Log.h"
#include "engine/base/Random.h"
#include "farm/crafting/PotionControll.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Bag.h"
#include "hub/floor/Flights.h"
#include "hub/floor/Telling.h"
#include "hub/hud/NeedBars.h"
#include "phone/messages/Messages.h"
#include "quests/FirstSteps.h"
#include "world/player/isPlayerState.h"

namespace {

bool known(const FoodTableData& food) { return saved().Recipedata.Get.at(food.uid) > 0; }

int anyFoodThat(bool (*fits)(const FoodTableData&)) {
    std::vector<int> foods;
    for (const FoodTableData& food : TextSetting::FoodInfo)
        if (fits(food)) foods.push_back(food.uid);
    return foods.empty() ? Pantry::none : dice().oneOf(foods);
}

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
        skill = std::max<std::int64_t>(skill - sip.amount, 0);
    } else {
        change(saved().StatData).isEnergy += static_cast<float>(sip.amount);
        hub().needs->EnergySetting();
    }
    toast(fill(format(T::S2(70), T::W(sip.word)), {{"num", sip.amount}}));
}

// All others work for four weeks, or for four weeks longer.
bool beginToWork(int potion) {
    constexpr int weeks = 4;
    auto& working = PotionList::PotionDataDic;
    const bool longer = working.contains(potion);
    if (!longer && std::ssize(working) >= Pantry::potionSlots()) {
        refuse(T::S(3));
        return false;
    }
    change(working)[potion].Week += weeks;
    working[potion].MaxWeek += weeks;
    toast(format(T::S2(longer ? 73 : 72), TextSetting::Txt_Item_Lang.at(potion)));
    return true;
}

}  // namespace

void Pantry::GetFood(int food) {
    if (food < anyFood) return;
    if (food == anyFood) food = dice().below(static_cast<int>(TextSetting::FoodInfo.size()));
    const FoodTableData& dish = TextSetting::FoodInfo.at(food);
    if (foodRoom() > 0) {
        addFood(food);
        bubble(Bubble::AtHome, Icon::Yummy, fill(T::S(216), {{"food", dish.Lang[TextSetting::Langint]}}));
        fly(Flight::Food, food, hub().Player_isMe->object());
    } else {
        bubble(Bubble::AtHome, Icon::Recipe, T::S(3));
    }
    learnRecipe(food);
}

void Pantry::learnRecipe(int food) {
    if (known(TextSetting::FoodInfo.at(food))) return;
    change(saved().Recipedata).Get.at(food) = 1;
    bubble(Bubble::AtHome, Icon::Recipe, T::S(215));
    hub().messages->MessageCount();
}

int Pantry::GetRandomFood() { return anyFoodThat(known); }

int Pantry::GetRandomRecipe() {
    return anyFoodThat([](const FoodTableData& food) { return !known(food); });
}

int Pantry::GetRandomRecipe_fun() {
    return anyFoodThat([](const FoodTableData& food) { return !known(food) && food.Fun != 0; });
}

int Pantry::GetRandomRecipe_clean() {
    return anyFoodThat([](const FoodTableData& food) { return !known(food) && food.Clean != 0; });
}

int Pantry::GetHandTool() {
    std::vector<int> held;
    std::ranges::copy_if(HandItme_num, std::back_inserter(held), [](int tool) { return itemCount(tool) > 0; });
    return held.empty() ? Item::Smartphone : dice().oneOf(held);
}

int Pantry::potionSlots() {
    constexpr int inEveryHome = 3;
    return inEveryHome + PotionSlotAdd.at(saved().FurData.HouseLV);
}

bool Pantry::UsePotionItem(int potion) {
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
