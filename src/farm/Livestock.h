#pragma once

// Who lives at the farm: animals that leave something each week, two helpers, and the chicks in their tree house

#include <vector>

inline constexpr int animalSlots = 4;

std::vector<int> animalsToKeep();       // owned, and not at the farm yet
void keepAnimal(int animal, int slot);  // in the first free slot; in that one when there is none
void releaseAnimal(int slot);           // those behind it move up

int produceOf(int animal);
bool hasProduce(int slot);      // this week's has not been collected yet
bool collectProduce(int slot);  // says whether there was any

enum FarmHelper { AtThePlots, InTheYard };
inline constexpr int noHelper = -1;
std::vector<int> creaturesToHelp();  // owned, and neither at home nor at the farm
int helperChance(int creature);      // percent. The more of its kind there are, the more often it thinks of its work

inline constexpr int chickHomeSteps = 2, woodForAStep = 1000;
bool chickHomeFinished();
void buildChickHome();  // with the wood in the bag, to the end of this step at most
