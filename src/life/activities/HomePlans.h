#pragma once

#include <optional>

#include "engine/base/Ref.h"
#include "figures/ways/PathFinder.h"

class isPlayerPet;

// What the player does at home unasked
enum class Pastime { OnTheBed, AtTheDesk, Cleaning, Resting, Studying, Cooking, Exercise, Eating, WithAPet, Washing };

struct HomePlan {
    Pastime pastime;
    Cell where;
    bool urgent = false;  // a need called for it, and it is soon done
    Ref<isPlayerPet> pet = nullptr;

    double length() const;  // in seconds
};

// Chooses by the needs, the craze and the dice, and books the seat. Nothing when all that would do is taken.
std::optional<HomePlan> chooseHomePlan();
