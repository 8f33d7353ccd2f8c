#pragma once

// The counters sell again, the lottery has a new jackpot, free bonuses wear off and new litter lies in town.
void shopsNewWeek();
void reopenShops();  // all of that but the jackpot
void drawFishPrice();
