#pragma once

// What the player is told about the chances of the creature draws

#include <string>

std::string boxOdds(int box);  // Item::CreatureBox or Item::DeluxeCreatureBox
std::string petCentreOdds();
