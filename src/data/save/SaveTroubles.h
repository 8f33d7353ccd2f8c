#pragma once

#include <string>
#include <vector>

// What the player should hear about the saved game
struct SaveTroubles {
    std::vector<std::string> setAside;  // damaged files of this start, by the names that they have now
    int failedWrites = 0;               // in a row, a second apart
};
SaveTroubles& saveTroubles();
