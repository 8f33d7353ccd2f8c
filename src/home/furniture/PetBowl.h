#pragma once

class ControllCenter;

int petFoodRoom();  // how much the bowl holds
void offerPetFood();

void registerPetBowl(ControllCenter& hub);
