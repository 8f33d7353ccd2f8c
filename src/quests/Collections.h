#pragma once

// How much the player has collected, for the goals, the boards and the info window

int GetTotalCos();        // copies of all costumes
int GetTotalItem();       // items, but for potions, seeds and mushrooms
int GetTotalCretureEX();  // copies of those in the creature book
