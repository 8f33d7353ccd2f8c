/*
 * Shows the kept animals in their slots and lets the player add or release one. A tap stores the
 * slot in SlotCard::chosenSlot and opens the chooser. Its confirmation reads that slot back,
 * stores the animal and has the counter and the farm refreshed.
 */
#include "farm/counter/AnimalSetting.h"

#include "data/save/DataManager.h"
#include "data/texts/DateWords.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Format.h"
#include "farm/Livestock.h"
#include "farm/counter/FarmSlot.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Bag.h"

namespace {

// With the weeks that it stays
std::string GetAnimalName(int animal) {
    const std::string& name = TextSetting::Txt_Item_Lang.at(animal);
    // The item count doubles as the number of weeks left. At zero the name stands alone.
    return itemCount(animal) > 0 ? format("{0}\n({1})", name, weeksInLabel(itemCount(animal))) : name;
}

bool SelectAnimalFinish(const Choices& picked) {
    keepAnimal(picked.front().id, SlotCard::chosenSlot);
    farmChanged();
    return true;
}

}  // namespace

// It returns true for whatever animal it gets, so as the chooser's mayPick it explains an animal
// but never forbids it.
bool describeAnimal(const Choice& animal) {
    toastSilently(TextSetting::Txt_Item_EX.at(animal.id), animal.id == Item::Cow ? Emblem::Cow : Emblem::TrufflePig);
    return true;
}

GetPanel::Kind AnimalSetting::chooser() {
    return {.title = 670,
            .list = [](int) { return itemChoices(animalsToKeep()); },
            .ok = SelectAnimalFinish,
            .nothingPicked = 223,
            .mayPick = describeAnimal};
}

void AnimalSetting::fill() {
    const std::vector<int>& kept = saved().Characterdata.AnimalFarm;
    for (std::size_t slot = 0; slot < slots.size(); ++slot) {
        // The length is tested first because the saved list can be shorter than the row of slots.
        // With the list {5, -1} and three slots, slot 0 shows item 5 and slots 1 and 2 are empty.
        if (slot >= kept.size() || kept[slot] < 0) slots[slot]->showEmpty();
        else slots[slot]->show("ItemSprite", kept[slot], GetAnimalName(kept[slot]));
    }
}

void AnimalSetting::choose() {
    if (animalsToKeep().empty()) return refuse(T::S(276));  // “You don't have any.”
    hub()._getpanel->GetPanelSetting(ChooserKind::FarmAnimal);
}

void AnimalSetting::remove(int slot) { releaseAnimal(slot); }
