#pragma once

#include "figures/ways/PathFinder.h"

// What a place looks like from the front, where things stand before one another and before whoever is behind them.

// Whether they hide a good part of somebody on that cell
bool isHidden(Cell cell);

// Where the player goes for a tap on that spot: to its cell, or up to the thing that is drawn there. Nobody stands in a
// bench, or out of sight behind a house.
Cell standpointFor(Vec2 tapped);
