#pragma once

#include "figures/ways/PathFinder.h"

// An animal's way to any free cell around the middle where it hides nobody and is seen, and past nobody if it can be
// helped. Where none leads it stays: a way of one cell.
Path strollFrom(Cell from, Cell middle, int reach);
