/*
 * Names the bird looks, 0 to 52, and tells how to get them.
 */
#pragma once

#include <string>

class GetPanel;

inline constexpr int birdLookCount = 53;

std::string birdLookText(int look);  // Bird look "Titmouse"
std::string howToGetBirdLook(int look);
void addBirdChooser(GetPanel& chooser);
