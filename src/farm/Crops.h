#pragma once

// The plots of the field, and what grows on them

#include <string>

#include "hub/floor/Rewards.h"

inline constexpr int mostPlots = 24;
inline constexpr int ripeCrop = 1000;  // growth; an empty plot has 0

bool isCrop(int item);
int cropOf(int seed);
std::string cropPicture(int crop, int growth);

Price plotPrice();  // of the next one
void addPlot();

void sow(int plot, int seed);
void tend(int plot, int growth);
int reap(int plot);  // into the bag; says what it was

float farmSpeed();  // how often in a second the player tends a plot
