#pragma once

// Reads the whole saved game. A new player gets the first things that everybody owns, and the lists of older saves grow
// with the tables.
void loadSavedGame();
