#pragma once

#include <vector>

#include "home/bag/BagLists.h"

// What can be done with a thing in the inventory: btn_Select0 to btn_Select14
enum class BagButton {
    Ok,
    HairColour,
    LetGo,
    Enhance,
    Eat,
    Discard,
    TakeOff,
    NameOrInfo,
    Place,
    OpenBox,
    PutUp,
    PutAway,
    Presets,
    ResetRank,
    AllOff,
};
using BagButtons = std::vector<BagButton>;

// For a pet's accessory it matters which pet is being dressed, if any.
BagButtons bagButtons(BagTab tab, const BagEntry& entry, const PetData* dressed = nullptr);
