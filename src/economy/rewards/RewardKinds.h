#pragma once

// What each kind of reward does to the saved game, how it looks, and where it flies

#include <optional>

#include "economy/cells/Cells.h"

// A reward that the player has now
struct Gain {
    Reward reward;
    bool capped = false;     // there was no room for all of it
    std::int64_t prize = 0;  // money that a scratch card has won
    const PetData* born = nullptr;

    CellLook cell = {};
    std::optional<Flight> flight = {};
    int picture = 0, pieces = 1;
};

std::optional<Gain> grant(Reward reward);  // nothing for a kind that gives nothing; throws for a pet that doesn't exist
Gain granted(Reward reward);               // one that was kept before, and changes nothing any more
