#pragma once

// Drinks one from the bag, and tells what it does. Says whether it was drunk.
bool UsePotionItem(int potion);

int potionSlots();  // how many can work at a time in this home
