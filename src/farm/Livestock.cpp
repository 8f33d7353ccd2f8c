/*
 * Manages the farm's animals, its helpers and the building of the chicks' home, all in the saved
 * data. A slot is an index into both AnimalFarm and AnimalIngrCheck, which says whether this
 * week's produce has been taken. Whatever changes the animals here goes through changeAnimals,
 * which first makes the two lists equally long.
 */
#include "farm/Livestock.h"

#include "data/records/ItemData.h"
#include "data/save/DataManager.h"
#include "data/tables/Creatures.h"
#include "data/tables/ItemLists.h"
#include "hub/floor/Bag.h"
#include "hub/floor/Things.h"

namespace {

// Without the resize, a flag pushed or erased afterwards could belong to another animal's slot.
CharacterData& changeAnimals() {
    CharacterData& farm = change(saved().Characterdata);
    farm.AnimalIngrCheck.resize(farm.AnimalFarm.size());
    return farm;
}

}  // namespace

std::vector<int> animalsToKeep() {
    std::vector<int> animals;
    for (int animal : LivestackList)
        if (itemCount(animal) > 0 && !contains(saved().Characterdata.AnimalFarm, animal)) animals.push_back(animal);
    return animals;
}

// slot counts only when all animalSlots are taken; until then the animal goes to the end. Its flag
// starts as false, so it can give produce at once.
void keepAnimal(int animal, int slot) {
    CharacterData& farm = changeAnimals();
    if (farm.AnimalFarm.size() < animalSlots) {
        farm.AnimalFarm.push_back(animal);
        farm.AnimalIngrCheck.push_back(false);
    } else {
        farm.AnimalFarm.at(slot) = animal;
        farm.AnimalIngrCheck.at(slot) = false;
    }
}

// Both lists lose the same place, or the flags behind it would slip to other animals. A slot past
// the end is ignored.
void releaseAnimal(int slot) {
    CharacterData& farm = changeAnimals();
    if (slot >= std::ssize(farm.AnimalFarm)) return;
    farm.AnimalFarm.erase(farm.AnimalFarm.begin() + slot);
    farm.AnimalIngrCheck.erase(farm.AnimalIngrCheck.begin() + slot);
}

int produceOf(int animal) { return animal == Item::Cow ? Item::Milk : Item::Truffle; }

// A flag list that is too short counts as not collected.
bool hasProduce(int slot) {
    const CharacterData& farm = saved().Characterdata;
    const bool collected = slot < std::ssize(farm.AnimalIngrCheck) && farm.AnimalIngrCheck[slot];
    return slot < std::ssize(farm.AnimalFarm) && contains(LivestackList, farm.AnimalFarm[slot]) && !collected;
}

bool collectProduce(int slot) {
    if (!hasProduce(slot)) return false;
    // changeAnimals must run before the flag is written, since the list may still be shorter than
    // slot.
    CharacterData& farm = changeAnimals();
    farm.AnimalIngrCheck[slot] = true;
    addItem(produceOf(farm.AnimalFarm[slot]));
    return true;
}

std::vector<int> creaturesToHelp() {
    std::vector<int> creatures;
    for (const auto& [uid, item] : ItemList::ItemDataDic) {
        const bool busy =
            contains(saved().Characterdata.CreatureList, uid) || contains(saved().ClubData.FarmAlpaca, uid);
        if (contains(NowUseCreatureList, uid) && !busy) creatures.push_back(uid);
    }
    return creatures;
}

// The division drops the remainder before the multiplication: 99 give 10 percent, 250 give 30, and
// from 900 on it is 100.
int helperChance(int creature) { return std::min(itemCount(creature) / 100 * 10 + 10, 100); }

bool chickHomeFinished() { return saved().FurData.chickhomeStep >= chickHomeSteps; }

void buildChickHome() {
    FurnitureData& home = change(saved().FurData);
    // Takes what the step still needs, or what the bag has if that is less: with 700 of 1000 built
    // in and 500 in the bag, 300 are taken.
    const int wood = std::clamp(woodForAStep - home.TreeEx, 0, itemCount(Item::Wood));
    if (chickHomeFinished() || !takeItem(Item::Wood, wood)) return;
    // A step that isn't complete keeps its wood in TreeEx for the next call.
    if ((home.TreeEx += wood) < woodForAStep) return;
    home.TreeEx = 0;
    ++home.chickhomeStep;
}
