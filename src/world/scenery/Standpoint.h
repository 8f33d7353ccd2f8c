#pragma once

#include "figures/ways/PathFinder.h"

class InSight;

// Where the player goes for a tap on that spot: to its cell, or up to the thing that is drawn there. Nobody stands in a
// bench, or out of sight behind a house.
Cell standpointFor(Vec2 tapped, const InSight& sight);
Cell standpointFor(Vec2 tapped);

// Where the player meets somebody: beside them, or from so far before them that nobody hides the other; from behind
// only where no other way leads.
Cell placeBeside(const Collider& body);
