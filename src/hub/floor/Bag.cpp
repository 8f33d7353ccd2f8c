#include "hub/floor/Bag.h"

#include "data/records/FishData.h"
#include "data/records/ItemData.h"
#include "data/records/PetData.h"
#include "data/save/DataManager.h"
#include "data/tables/Collections.h"
#include "data/texts/T.h"
#include "engine/base/Format.h"
#include "home/bag/NewCosInven.h"
#include "hub/ControllCenter.h"

namespace {

int countIn(auto& held, int uid) {
    const auto* entry = held.find(uid);
    return entry ? entry->Num : 0;
}

int addTo(auto& held, int uid, int amount) {
    const int added = std::min(amount, mostOfOneThing - countIn(held, uid));
    if (added <= 0) return 0;
    change(held)[uid].Num += added;
    return added;
}

bool takeFrom(auto& held, int uid, int amount) {
    if (countIn(held, uid) < amount) return false;
    if ((change(held)[uid].Num -= amount) < 1) held.erase(uid);
    return true;
}

}  // namespace

int itemCount(int uid) { return countIn(ItemList::ItemDataDic, uid); }
int addItem(int uid, int amount) { return addTo(ItemList::ItemDataDic, uid, amount); }
bool takeItem(int uid, int amount) { return takeFrom(ItemList::ItemDataDic, uid, amount); }

int fishCount(int uid) { return countIn(FishList::FishDataDic, uid); }
int addFish(int uid, int amount) { return addTo(FishList::FishDataDic, uid, amount); }
bool takeFish(int uid, int amount) { return takeFrom(FishList::FishDataDic, uid, amount); }

int foodCount(int food) { return static_cast<int>(std::ranges::count(saved().Characterdata.FoodInfo, food)); }

void addFood(int food) {
    change(saved().Characterdata).FoodInfo.push_back(food);
    hub().inventory->refresh();
}

bool takeFood(int food) {
    auto& foods = saved().Characterdata.FoodInfo;
    const auto first = std::ranges::find(foods, food);
    if (first == foods.end()) return false;
    foods.erase(first);
    save(saved().Characterdata);
    return true;
}

int foodRoom() {
    const CharacterData& player = saved().Characterdata;
    return std::max(0, FoodMax + player.FoodMax - static_cast<int>(player.FoodInfo.size()));
}

int petRoom() {
    return std::max(0, PetMax + saved().Characterdata.PetMax - static_cast<int>(PetList::PetDataDic.size()));
}

// “That's the limit!”
Refusal whyNoRoomFor(int item) { return itemCount(item) < mostOfOneThing ? std::nullopt : Refusal(T::S(3)); }

Refusal whyNoRoomForFood() { return foodRoom() > 0 ? std::nullopt : Refusal(T::S2(1000)); }  // “The fridge is full!”
