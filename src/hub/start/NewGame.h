#pragma once

// Needs, money, home, clothes and messages as a new life begins
void NewGameSetting();

void fillNeeds();                  // hunger, fun, cleanliness and energy
void setBasicFurniture(int rank);  // of each piece

// Of all clothes only those of the beginning stay.
void CostumeDelete();
