#pragma once

#include "figures/ways/Walker.h"

// Free ground that nobody else is about to use, where this animal hides nobody and is seen
bool isRestingPlace(Cell cell, const Walker& whose);

// Its way to any such place around the middle, and past nobody if it can be helped. Where none leads it stays: a way of
// one cell.
Path strollOf(const Walker& animal, Cell middle, int reach);
