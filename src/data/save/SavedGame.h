#pragma once

// Reads the whole saved game, once the tables are there. A new player gets the first things that everybody owns, and
// the lists of older saves grow with the tables.
void loadSavedGame();
