#pragma once

// What the tabs of the inventory list, and in which order

#include <optional>
#include <string>
#include <vector>

#include "economy/cells/Cells.h"

enum class BagTab { Hair, Clothes, Accessories, Pets, PetAccessories, Livestock, Food, Items, Creatures, Fish };

struct BagEntry {
    int uid = 0;  // what it looks like: of a hair, the colour that it has now
    int key = 0;  // what it is kept under: a hair's own number, a food's place in the fridge, otherwise the uid
    std::string pet = {};  // a pet has its code instead

    bool isSame(const BagEntry& other) const { return key == other.key && pet == other.pet; }
};

std::vector<BagEntry> bagEntries(BagTab tab);
std::string bagCount(BagTab tab, std::size_t entries);  // 23/178, or more: presents need no room
CellLook bagCell(BagTab tab, const BagEntry& entry);

std::optional<CostumeKind> costumeKindOf(BagTab tab);

// One choice each for all that is worn, for the pets, and for the rest. It is saved.
struct BagSorting {
    bool byRank = false;  // otherwise as things came
    bool descending = false;
};
BagSorting bagSorting(BagTab tab);
void setBagSorting(BagTab tab, BagSorting sorting);
