#pragma once

#include "figures/ways/PathFinder.h"

// Free ground that nobody else is about to use, where an animal hides nobody and is seen
bool isRestingPlace(Cell cell);

// Its way to any such place around the middle, and past nobody if it can be helped. Where none leads it stays: a way of
// one cell.
Path strollFrom(Cell from, Cell middle, int reach);
