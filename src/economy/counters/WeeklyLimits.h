#pragma once

// Some counters sell ten of their things a week. A night's sleep brings new stock.

inline constexpr int soldInAWeek = 10;

int leftAtCornerShop();  // takeaways count with its goods
int boxesLeft();         // of both kinds together
int scratchCardsLeft();
