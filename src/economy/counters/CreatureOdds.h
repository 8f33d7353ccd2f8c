#pragma once

// What the player is told about the chances of the creature draws

#include <span>
#include <string>
#include <string_view>

std::string withOdds(const std::string& prize, std::string_view percent);
std::string withOddsOfEach(std::span<const int> creatures, std::string_view percent);
std::string boxOdds(int box);  // Item::CreatureBox or Item::DeluxeCreatureBox
std::string petCentreOdds();
