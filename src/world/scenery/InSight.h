#pragma once

#include "figures/ways/PathFinder.h"

class EmtyNPC;

// What a place looks like from the front, where things and people stand before one another and before whoever is behind
// them.

float hiddenShare(Cell cell);  // of somebody who stands there, from 0 to 1
bool isHidden(Cell cell);      // too much to stay there

// Whose picture is in front there, from the shoes to the hat
EmtyNPC* personAt(Vec2 spot);

// Where the player goes for a tap on that spot: to its cell, or up to the thing that is drawn there. Nobody stands in a
// bench, or out of sight behind a house.
Cell standpointFor(Vec2 tapped);

// Where the player meets somebody: beside them, or from so far before them that nobody hides the other; from behind
// only where no other way leads.
Cell placeBeside(const Collider& body);
