#pragma once

#include <vector>

#include "hub/ControllCenter.h"

// What the head-up display shows in a place. Groups that only other places show are hidden.
struct HeadUp {
    std::vector<Ref<Object> ControllCenter::*> groups;
    bool buttons = false;                               // to whatever is open today: the bag, the jobs …
    enum Strip { None, Bubbles, Things } strip = None;  // beside the player outdoors: bubbles, and usable things

    void show() const;

    static const HeadUp nothing, work, home, town, townRoad, farm, road, roadWithHens, cave, alchemyClub, mysteryClub;
};
