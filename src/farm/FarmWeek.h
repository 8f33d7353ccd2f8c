#pragma once

#include <array>

// What the farm's two alpacas did in the night
struct FarmNews {
    bool harvest = false, gathered = false;
};

void farmNewWeek();  // trees stand again, potions wear off, livestock grows older
void DecreaseLivestockWeek();
FarmNews growFarm();

bool chickHomeFinished();

// The parents' garden: by bed what can be picked there, or -1. It isn't saved.
struct CropManager {
    static inline std::array<int, 6> CropGet{-1, -1, -1, -1, -1, -1};
};
void sowTheGarden();
