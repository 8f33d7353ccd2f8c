/*
 * Moves fish between the bag and the saved pond list, in which a fish's slot is simply its index.
 */
#include "farm/fishing/Pond.h"

#include "data/save/DataManager.h"
#include "hub/floor/Bag.h"

bool putInPond(int fish, int slot) {
    constexpr std::size_t room = 4;
    // The bag gives up its fish first, so a failed call leaves the pond as it was.
    if (!takeFish(fish)) return false;
    std::vector<int>& pond = change(saved().Characterdata).Fish_pond;
    if (pond.size() < room) pond.push_back(fish);
    else addFish(std::exchange(pond.at(slot), fish));
    return true;
}

void takeFromPond(int slot) {
    std::vector<int>& pond = change(saved().Characterdata).Fish_pond;
    if (slot >= std::ssize(pond)) return;
    addFish(pond[slot]);
    pond.erase(pond.begin() + slot);
}
