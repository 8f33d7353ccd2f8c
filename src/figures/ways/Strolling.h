#pragma once

#include "figures/ways/PathFinder.h"

// An animal's way to any free cell around the middle; empty when that can't be reached. Where all is taken it stays: a
// way of one cell.
Path strollFrom(Cell from, Cell middle, int reach);
