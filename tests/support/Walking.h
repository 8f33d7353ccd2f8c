#pragma once

#include "engine/scene/Object.h"

class Player;

// By taps on the floor, however far. It ends early when something takes the player over on the way: a door, a talk, a
// window. Both answer why the player didn't get going, and nothing when it did.
std::string walkByTaps(Player& player, Vec2 goal);
std::string tapAfterAWalk(Player& player, Vec2 spot);            // as far as it takes to bring that into reach
std::string tapAfterAWalk(Player& player, const Object& piece);  // where one sees it
