#pragma once

#include <vector>

// How the creature book is sorted. It is a setting of the device.
struct DexOrder {
    enum Mode { ByAttack, ByRarity, ByCopies };
    int sortMode = ByAttack;
    bool isDescending = true;

    static DexOrder stored();
    void store() const;

    std::vector<int> creatures() const;  // all of the book; those that the player owns come first either way
};
