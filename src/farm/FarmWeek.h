#pragma once

// What the farm's two alpacas did in the night
struct FarmNews {
    bool harvest = false, gathered = false;
};

void farmNewWeek();  // trees stand again, potions wear off, livestock grows older
void DecreaseLivestockWeek();
FarmNews growFarm();
bool growPlots();  // alone; says whether the alpaca has harvested one

void sowTheGarden();  // the parents'
