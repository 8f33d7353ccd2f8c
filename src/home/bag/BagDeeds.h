#pragma once

// What the buttons of the inventory do. All is saved, and the room shows it at once.

#include <string>

#include "home/bag/BagLists.h"

// Clothes
void wearCostume(CostumeKind kind, int uid);

// An accessory is worn by one pet at most.
void EquipPetAccessory(const std::string& pet, int accessory);
void takeOffPetAccessory(int accessory);
void takeOffAllPetAccessories();

// Pets
Refusal whyNotRelease(const std::string& pet);
void releasePet(const std::string& pet);

// Things
void eatFood(int food);
void takeInHand(int item);  // the blaster or the guitar
void openSurpriseBoxes();   // a dozen at most
std::string surpriseBoxContents();

Refusal whyNotPlace(int creature);
void placeCreature(int creature);
void takeBackCreature(int creature);

void putUp(int gadget);  // on the desk or by the television, where it belongs
void putAway(int gadget);
[[nodiscard]] bool handOver(int item, int amount);  // with the last one its place on the desk is empty

// All copies of it, but one portion of a food
Refusal whyNotDiscard(BagTab tab);
std::string discardQuestion(BagTab tab, const BagEntry& entry);
void discard(BagTab tab, const BagEntry& entry);
