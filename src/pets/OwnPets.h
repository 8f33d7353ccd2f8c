#pragma once

// Where the player's pets are, and how they leave

#include <string>
#include <vector>

inline constexpr int mostStars = 5;

bool isAtPetCentre(const std::string& pet);
std::vector<std::string> idlePets();  // neither taken along nor at the pet centre, in the order in which they came

void partWith(const std::string& pet);  // for good; its places in the presets are free again
