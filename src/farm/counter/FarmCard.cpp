/*
 * Connects the slots of a card to its choose and remove methods, and spreads the news when the
 * farm's residents change. The cross acts and refreshes at once, while a tap only opens the way to
 * a choice, whose confirmation has to call farmChanged itself.
 */
#include "farm/counter/FarmCard.h"

#include "economy/counters/SanginControll.h"
#include "engine/scene/Binder.h"
#include "farm/counter/FarmSlot.h"
#include "farm/place/Tutorial1.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Sounds.h"
#include "hub/hud/NeedBars.h"

void SlotCard::bind(Binder& b) {
    b("Slot", slots);
    for (int slot = 0; slot < std::ssize(slots); ++slot)
        slots[slot]->onTap(
            [this, slot] {
                sfx(Sfx::Click);
                // This must be set before choose(), as the chooser's confirmation later reads it
                // to know which slot to fill.
                chosenSlot = slot;
                choose();
            },
            [this, slot] {
                sfx(Sfx::Click);
                remove(slot);
                farmChanged();
            });
}

void farmChanged() {
    hub()._sangin->refresh();
    hub().needs->EnergySetting();  // the pond may raise its maximum
    Tutorial1* farm = Tutorial1::here();
    // Without a farm on the scene, refreshing the counter and the energy is enough.
    if (!farm) return;
    farm->Set_Animal();
    farm->Set_Alpaca();
    farm->FishPondSetting();
    farm->ChickTreeHomeSetting();
}
