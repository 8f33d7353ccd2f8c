/*
 * Lets the player place one creature at the plots and one in the yard, and describes what each
 * does. The saved FarmAlpaca list, the slots and the duty texts are all indexed by FarmHelper, so
 * the three must keep the same order. A pick from the chooser goes to SlotCard::chosenSlot and
 * replaces whoever was there.
 */
#include "farm/counter/FarmHelpers.h"

#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Text.h"
#include "farm/Livestock.h"
#include "farm/counter/FarmSlot.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Bag.h"
#include "hub/floor/Counting.h"

namespace {

// “Place a creature here. It harvests ripe crops.” “Place a creature here. It collects what the animals leave.”
std::string vacancy(FarmHelper slot) { return T::S2(slot == AtThePlots ? 19 : chickHomeFinished() ? 79 : 20); }

// The work text depends on the slot, and in the yard also on whether the tree house is finished.
// The chance and the number owned are filled into it.
std::string duty(FarmHelper slot, int creature) {
    const std::string chance = format("<color=#FF0000>{0}%</color>", helperChance(creature));
    const int work = slot == AtThePlots ? 2020 : chickHomeFinished() ? 2022 : 2021;
    return format(T::S2(work), chance, wholeNumber(itemCount(creature)));
}

bool hire(const Choices& picked) {
    change(saved().ClubData).FarmAlpaca.at(SlotCard::chosenSlot) = picked.front().id;
    farmChanged();
    return true;
}

}  // namespace

GetPanel::Kind FarmHelpers::chooser() {
    return {.title = 600, .list = [](int) { return itemChoices(creaturesToHelp()); }, .ok = hire, .nothingPicked = 223};
}

void FarmHelpers::bind(Binder& b) {
    // The base binds the slots and their taps, without which fill() would have no slots to index.
    SlotCard::bind(b);
    b("Duty", duties);
}

void FarmHelpers::fill() {
    for (const FarmHelper slot : {AtThePlots, InTheYard}) {
        const int creature = saved().ClubData.FarmAlpaca[slot];
        // The marker for an empty place must be caught before the name is looked up, as it is no
        // item. An empty slot shows the invitation instead of a duty.
        if (creature == noHelper) slots[slot]->showEmpty();
        else slots[slot]->show("ItemSprite", creature, TextSetting::Txt_Item_Lang.at(creature));
        duties[slot]->set(creature == noHelper ? vacancy(slot) : duty(slot, creature));
    }
}

void FarmHelpers::choose() {
    // This keeps the chooser from opening with an empty list.
    if (creaturesToHelp().empty()) return refuse(T::S2(21));  // “No creature is free right now. Get more: Phone ▶...”
    hub()._getpanel->GetPanelSetting(ChooserKind::FarmHelper);
}

// No refresh is needed here, because the slot's tap handler calls farmChanged right after
// remove().
void FarmHelpers::remove(int slot) { change(saved().ClubData).FarmAlpaca.at(slot) = noHelper; }
