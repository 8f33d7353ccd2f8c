#pragma once

#include <array>
#include <string>

#include "figures/drawings/PersonDrawing.h"

// Rows of the shopkeepers' table, which also holds those who come to the gate
namespace Shopkeeper {
inline constexpr int Merchant = 1, Ghost = 2, Snowman = 3, Zombie = 4, Santa = 5, Stranger = 6;
inline constexpr int Lottery = 7, CornerShop = 9, Gym = 10, Jeweller = 11, Arcade = 12, PetCentre = 13, FastFood = 14;
inline constexpr int Cafe = 15, Farm = 16, Breeder = 17, FishBuyer = 18, ProduceBuyer = 19, LivestockDealer = 20;
}  // namespace Shopkeeper

inline constexpr std::array clubLeaders{5, 17, 6, 13, 7, 11, 39};  // neighbours, by club

std::string shopkeeperName(int number);
bool hasHands(int shopkeeper);

// What the people of the town wear. The player may dress friends, and take their accessories off.
Look friendLook(int number);
Look parentLook(int parent);  // in their best clothes
Look shopkeeperLook(int number);
Look neighbourLook(int number);
Look passerByLook();
Look inUniform(Look look, int job);
Look inGown(Look look);  // with the cap
